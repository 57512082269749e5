import { type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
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
  return (
    <PlatformTextInput
      ref={field}
      allowFontScaling={false}
      placeholderTextColor={THEME.text_gray}
      autoFocus={autoFocus && comesFirst}
      {...rest}
      onChangeText={(text) => onChangeText?.(typedFigures(text, rest.value ?? '', rest.keyboardType))}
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
