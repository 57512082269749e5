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
  /** Laid over `style` while the field has the focus. */
  focusedStyle?: StyleProp<TextStyle>;
}
/** What a ref to a field offers: `focus`, `blur`, `clear`. */
export type TextInputHandle = PlatformTextInput;

const digitsAndPoint = (text: string) => text.replace(/[^\d.]/g, '');

/**
 * The platform's field, the only place that uses it. Its outline, if it has one, turns blue with the focus. Without
 * colours of its own Android's dark mode would write in white, also what stands in an empty field.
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
  useImperativeHandle(ref, () => field.current as PlatformTextInput, []); // The field is there by then.
  const hasWindow = useContext(HasWindow);
  const [comesFirst] = useState(hasWindow);
  useEffect(() => {
    if (autoFocus && hasWindow && !comesFirst) field.current?.focus();
  }, [autoFocus, hasWindow, comesFirst]);
  useEffect(() => {
    if (isFocused && field.current) return keepInSight(field.current);
  }, [isFocused]);

  /** Digits and point of the last amount whose decimal point was typed as a comma. */
  const commaAmount = useRef<string>(undefined);
  const change = (typed: string) => {
    const before = rest.value ?? '';
    const hasCommaPoint = before.includes('.') && digitsAndPoint(before) === commaAmount.current;
    const point = before.indexOf('.');
    // A customer who types fast presses the next key before the phone shows the point in place of the comma.
    const isBehind = hasCommaPoint && typed[point] === ',';
    const shown = isBehind ? `${typed.slice(0, point)}.${typed.slice(point + 1)}` : typed;
    const text = typedFigures(shown, before, rest.keyboardType);
    // A third decimal or another comma shows that the commas group the digits: "20,000", "1,00,000".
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
  // A browser draws a black frame of its own around the field that has the focus.
  field: {
    fontFamily: THEME.text_font_family,
    color: THEME.text_black,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderColor: THEME.bg_button },
});
