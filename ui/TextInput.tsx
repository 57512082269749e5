import type { Ref } from 'react';
import { TextInput as PlatformTextInput, type TextInputProps as PlatformTextInputProps } from 'react-native';

export interface TextInputProps extends PlatformTextInputProps {
  ref?: Ref<PlatformTextInput>;
}
/** What a ref to a field offers: `focus`, `blur`, `clear`. */
export type TextInputHandle = PlatformTextInput;

/** The platform's field, the only place that uses it. */
export function TextInput(props: TextInputProps) {
  return <PlatformTextInput allowFontScaling={false} {...props} />;
}
