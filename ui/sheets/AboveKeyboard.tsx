import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useKeyboard } from '../../core/helpers/useKeyboard';

interface AboveKeyboardProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Holds what reaches down to the bottom edge, and keeps it above the keyboard: no window shrinks for that by itself. */
export const AboveKeyboard = ({ style, children }: AboveKeyboardProps) => (
  <View testID="aboveKeyboard" pointerEvents="box-none" style={[style, { paddingBottom: useKeyboard() }]}>
    {children}
  </View>
);
