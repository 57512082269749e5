import { InputContainer } from '../../../ui/forms/InputContainer';
import type { InputContainerProps } from '../../../ui/forms/InputField';

type PanFieldProps = Pick<InputContainerProps, 'value' | 'setValue' | 'isError' | 'errMsg' | 'disabled'>;

/** Takes a PAN. Its letters are capitals, also where the keyboard doesn't see to that. */
export const PanField = ({ setValue, ...field }: PanFieldProps) => (
  <InputContainer
    type="pan"
    label="Enter your PAN"
    maxLength={10}
    autoCapitalize="characters"
    autoFocus
    setValue={(pan, type) => setValue?.(pan.toUpperCase(), type)}
    {...field}
  />
);
