/*
 * Renders a first and a last name input for one person, with labels built from `whose`, and
 * filters typed text through `getOnlyString` before it reaches the caller.
 */
import type { Names } from '../../../shared/application/details/PersonalDetails';
import type { SetValue } from '../../../ui/forms/FieldRecord';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { getOnlyString } from './names';

interface NameFieldsProps {
  /** First word of the field labels, for example "Mother’s". */
  whose: string;
  first: keyof Names;
  last: keyof Names;
  names: Names;
  setName: SetValue<string>;
  /** Error message below the last name. */
  error?: string;
}

export function NameFields({ whose, first, last, names, setName, error }: NameFieldsProps) {
  // Passes the key along with the text, so one setter serves both fields. The first name gets no
  // `errMsg` and is therefore never marked as wrong.
  const field = (key: keyof Names, label: string, errMsg?: string) => (
    <InputContainer
      type={key}
      label={label}
      value={names[key]}
      autoCapitalize="words"
      isError={errMsg !== undefined}
      errMsg={errMsg}
      setValue={(text) => setName(getOnlyString(text), key)}
    />
  );
  return (
    <>
      {field(first, `${whose} first name`)}
      {field(last, `${whose} last name`, error)}
    </>
  );
}
