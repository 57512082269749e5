import { TextInput, type TextInputProps } from '../../../ui/TextInput';

interface AmountFieldProps extends TextInputProps {
  /** What a screen reader calls it. */
  label: string;
  isWrong: boolean;
}

/** Where an amount to convert is typed; it is all marked, so that the next one takes its place. */
export const AmountField = ({ label, isWrong, ...input }: AmountFieldProps) => (
  <TextInput
    accessibilityLabel={label}
    aria-invalid={isWrong}
    selectTextOnFocus
    contextMenuHidden
    keyboardType="decimal-pad"
    returnKeyType="done"
    {...input}
  />
);
