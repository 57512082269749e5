import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useKeyboard } from '../../core/helpers/useKeyboard';

interface AboveKeyboardProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Keeps its content above the keyboard. Needed at the bottom of a page or sheet, because the window doesn't shrink when
 * the keyboard opens.
 */
export const AboveKeyboard = ({ style, children }: AboveKeyboardProps) => (
  <View testID="aboveKeyboard" pointerEvents="box-none" style={[style, { paddingBottom: useKeyboard() }]}>
    {children}
  </View>
);
