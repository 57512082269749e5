import type { InputContainerProps } from '../../../ui/forms/InputField';
import { BasicInputContainer } from './BasicInputContainer';

type PanFieldProps = Pick<InputContainerProps, 'value' | 'setValue' | 'isError' | 'errMsg' | 'disabled'>;

/** Takes a PAN. Its letters are capitals, also where the keyboard doesn't see to that. */
export const PanField = ({ setValue, ...field }: PanFieldProps) => (
  <BasicInputContainer
    type="pan"
    label="Enter your PAN"
    maxLength={10}
    autoCapitalize="characters"
    autoFocus
    setValue={(pan, type) => setValue?.(pan.toUpperCase(), type)}
    {...field}
  />
);
