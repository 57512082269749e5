import { InputContainer } from '../../../ui/forms/InputContainer';
import type { InputContainerProps } from '../../../ui/forms/InputField';

type PanFieldProps = Pick<InputContainerProps, 'value' | 'setValue' | 'isError' | 'errMsg' | 'disabled'>;

/** Text field for a PAN. Converts the text to capitals, because not every keyboard respects `autoCapitalize`. */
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
