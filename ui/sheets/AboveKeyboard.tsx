import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useKeyboard } from '../../core/helpers/useKeyboard';

interface AboveKeyboardProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Keeps its content above the keyboard. This is needed at the bottom edge, because windows don't shrink when the
 * keyboard opens.
 */
export const AboveKeyboard = ({ style, children }: AboveKeyboardProps) => (
  <View testID="aboveKeyboard" pointerEvents="box-none" style={[style, { paddingBottom: useKeyboard() }]}>
    {children}
  </View>
);
