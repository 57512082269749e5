import { DobSelector } from '../forms/DobSelector';
import { DropSelector } from '../forms/DropSelector';
import type { ChoiceItem, FieldRecord, SetValue } from '../forms/FieldRecord';
import { InputContainer } from '../forms/InputContainer';
import { RadioSelector } from '../forms/RadioSelector';

interface FormFieldsProps {
  fields: readonly FieldRecord[];
  /** `setValue` function that `useForm` returns. */
  setValue: SetValue;
}

const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));

export function FormFields({ fields, setValue }: FormFieldsProps) {
  return fields.map(({ uiType, value, ...field }) => {
    switch (uiType) {
      case 'input':
        return <InputContainer key={field.id} {...field} value={textOf(value)} setValue={setValue} />;
      case 'dropSelector':
        // This cast is safe, because the value of this field is the `ChoiceItem` that the customer has selected in
        // `DropSelector`.
        return <DropSelector key={field.id} {...field} value={value as ChoiceItem} setValue={setValue} />;
      case 'radioSelector':
        return <RadioSelector key={field.id} {...field} setValue={setValue} />;
      case 'dob':
        return <DobSelector key={field.id} {...field} value={textOf(value)} setValue={setValue} />;
      default:
        return null;
    }
  });
}
