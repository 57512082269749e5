import { TextInput, type TextInputProps } from '../../../ui/TextInput';

interface AmountFieldProps extends TextInputProps {
  label: string;
  isWrong: boolean;
}

/**
 * Text field for the amount to convert. The whole text is selected on focus, so that typing replaces the old amount.
 */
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
