import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useKeyboard } from '../../core/helpers/useKeyboard';
import { os } from '../../platform/os';

interface AboveKeyboardProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Holds a layer's content, and keeps it above the keyboard. */
export function AboveKeyboard(props: AboveKeyboardProps) {
  if (os.name === 'ios')
    return <KeyboardAvoidingView {...props} behavior="padding" pointerEvents="box-none" />;
  return <AboveAndroidKeyboard {...props} />;
}

/** A window that reaches under the system's bars doesn't shrink for the keyboard by itself. */
function AboveAndroidKeyboard({ style, children }: AboveKeyboardProps) {
  return (
    <View testID="aboveKeyboard" pointerEvents="box-none" style={[style, { paddingBottom: useKeyboard() }]}>
      {children}
    </View>
  );
}
