/*
 * Draws a plain container in one of two looks, either white with a small shadow or with a thin
 * border and no background of its own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { THEME } from '../theme/THEME';

interface BorderedBoxProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  shadow?: boolean;
  borderRadius?: number;
}

export function BorderedBox({ children, style, shadow = false, borderRadius = 5 }: BorderedBoxProps) {
  // `borderRadius` comes last, so a radius inside `style` has no effect.
  return <View style={[shadow ? styles.raised : styles.outlined, style, { borderRadius }]}>{children}</View>;
}

const styles = StyleSheet.create({
  raised: { boxShadow: '0px 1px 1.41px rgba(0, 0, 0, 0.2)', backgroundColor: THEME.bg_white },
  outlined: { borderWidth: 1, borderColor: THEME.bg_less_prone },
});
