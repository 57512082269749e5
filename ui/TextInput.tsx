import { type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { keepInSight } from '../platform/lists';
import { HasWindow } from './sheets/HasWindow';
import { THEME } from './theme/THEME';
import { typedFigures } from './typedFigures';

export interface TextInputProps extends PlatformTextInputProps {
  ref?: Ref<PlatformTextInput>;
  /** Style that is added to `style` while the field has the focus. */
  focusedStyle?: StyleProp<TextStyle>;
}
export type TextInputHandle = PlatformTextInput;

const digitsAndPoint = (text: string) => text.replace(/[^\d.]/g, '');

/**
 * Renders React Native's `TextInput`. All text fields of the app use this component. The text and the placeholder have
 * fixed colours, because they would be white in Android's dark mode.
 */
export function TextInput({
  ref,
  autoFocus = false,
  style,
  focusedStyle,
  onFocus,
  onBlur,
  onChangeText,
  ...rest
}: TextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<PlatformTextInput>(null);
  // This cast is safe, because the text field is mounted when this function runs.
  useImperativeHandle(ref, () => field.current as PlatformTextInput, []);
  const hasWindow = useContext(HasWindow);
  const [comesFirst] = useState(hasWindow);
  useEffect(() => {
    if (autoFocus && hasWindow && !comesFirst) field.current?.focus();
  }, [autoFocus, hasWindow, comesFirst]);
  useEffect(() => {
    if (isFocused && field.current) return keepInSight(field.current);
  }, [isFocused]);

  /**
   * Last amount that the customer has typed with a comma as the decimal point. Stored with a point and without other
   * separators: "12500.5".
   */
  const commaAmount = useRef<string>(undefined);
  const change = (typed: string) => {
    const before = rest.value ?? '';
    const hasCommaPoint = before.includes('.') && digitsAndPoint(before) === commaAmount.current;
    const point = before.indexOf('.');
    // If the customer types fast, `typed` can still contain the comma that `onChangeText` has already replaced with a
    // decimal point.
    const isBehind = hasCommaPoint && typed[point] === ',';
    const shown = isBehind ? `${typed.slice(0, point)}.${typed.slice(point + 1)}` : typed;
    const text = typedFigures(shown, before, rest.keyboardType);
    // A typed comma first counts as the decimal point. If three digits or another comma follow, the comma groups the
    // digits instead: "20,000", "1,00,000".
    if (hasCommaPoint && /\.(\d{3}|\d*\.$)/.test(text)) return onChangeText?.(text.replaceAll('.', ''));
    if (hasCommaPoint || (typed.endsWith(',') && text.endsWith('.')))
      commaAmount.current = digitsAndPoint(text);
    onChangeText?.(text);
  };
  return (
    <PlatformTextInput
      ref={field}
      allowFontScaling={false}
      placeholderTextColor={THEME.text_gray}
      autoFocus={autoFocus && comesFirst}
      {...rest}
      onChangeText={change}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
      style={[styles.field, style, isFocused && [styles.focused, focusedStyle]]}
    />
  );
}

const styles = StyleSheet.create({
  // Removes the black outline that browsers draw around a focused field.
  field: {
    fontFamily: THEME.text_font_family,
    color: THEME.text_black,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderColor: THEME.bg_button },
});
