import type { Ref } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  StyleSheet,
} from 'react-native';

export interface TextInputProps extends PlatformTextInputProps {
  ref?: Ref<PlatformTextInput>;
}
/** What a ref to a field offers: `focus`, `blur`, `clear`. */
export type TextInputHandle = PlatformTextInput;

/** The platform's field, the only place that uses it. */
export function TextInput({ style, ...rest }: TextInputProps) {
  return <PlatformTextInput allowFontScaling={false} {...rest} style={[styles.field, style]} />;
}

const styles = StyleSheet.create({
  // A browser draws a black frame of its own around the field that has the focus.
  field: { outlineStyle: 'solid', outlineWidth: 0 },
});
