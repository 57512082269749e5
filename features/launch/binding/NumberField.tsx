/*
 * Draws the input for the mobile number, with a fixed +91 in front and an error message below. The
 * text and the error belong to the parent; only the focus is tracked here, for the colour of the
 * border.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface NumberFieldProps {
  value: string | null;
  /**
   * Null means no error. An empty string would still count as one and colour the border without
   * showing a message.
   */
  error: string | null;
  disabled: boolean;
  /**
   * Receives the text as typed or autofilled, without the +91 drawn beside it. Nothing is filtered
   * here, so the text may contain spaces or a country code.
   */
  onChange: (text: string) => void;
  onSubmit: () => void;
}

export function NumberField({ value, error, disabled, onChange, onSubmit }: NumberFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  // Later styles win, so a focused field with an error has the error colour, not the focus colour.
  // A null `value` becomes an empty string, which keeps the input controlled.
  return (
    <View>
      <View style={[styles.box, isFocused && styles.focused, error !== null && styles.wrong]}>
        <VynText size="xl" fontStyle="semiBold" color={THEME.text_gray}>
          +91
        </VynText>
        <View style={styles.line} />
        <TextInput
          accessibilityLabel="Mobile number"
          aria-invalid={error !== null}
          autoFocus
          autoComplete="tel"
          textContentType="telephoneNumber"
          keyboardType="phone-pad"
          returnKeyType="done"
          editable={!disabled}
          value={value ?? ''}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={styles.input}
        />
      </View>
      <AnnouncedText color="error" textAlign="left" style={styles.error}>
        {error}
      </AnnouncedText>
    </View>
  );
}

/**
 * The `minHeight` of `error` reserves a line, so that a one-line message doesn't move the content
 * below.
 */
const styles = StyleSheet.create({
  box: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_2,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    backgroundColor: THEME.bg_white,
  },
  focused: { borderColor: THEME.waitlist_blue },
  wrong: { borderColor: THEME.text_error },
  line: {
    width: 1,
    height: 28,
    marginHorizontal: DIMENSIONS.SPACING.sm,
    backgroundColor: THEME.borderColor,
  },
  input: {
    flex: 1,
    // In browsers, a text input only shrinks to its flex share if `minWidth` is 0.
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontFamily: THEME.text_font_family_semibold,
    fontSize: THEME.text_size_xl,
    letterSpacing: 1,
    color: THEME.text_black,
  },
  error: { minHeight: 20, marginTop: DIMENSIONS.SPACING.s },
});
