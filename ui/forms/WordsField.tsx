/*
 * Wraps `TextInput` as a bordered box for several lines of text. The caller supplies the value and
 * handlers, and its `style` is applied last, so it can override the defaults.
 */
import { StyleSheet } from 'react-native';
import { TextInput, type TextInputProps } from '../TextInput';
import { DIMENSIONS, THEME } from '../theme/THEME';

interface WordsFieldProps extends TextInputProps {
  /** Accessibility label. */
  label: string;
}

/** Text field for a few sentences, such as a message to customer support. */
export const WordsField = ({ label, style, ...field }: WordsFieldProps) => (
  <TextInput accessibilityLabel={label} multiline {...field} style={[styles.field, style]} />
);

/**
 * `textAlignVertical` starts the text at the top on Android, which would otherwise centre it
 * vertically.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 140,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    color: THEME.text_black,
    fontFamily: THEME.text_font_family,
    fontSize: THEME.text_size_xs,
    textAlignVertical: 'top',
  },
});
