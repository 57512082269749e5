import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { useInsets } from '../useInsets';

/**
 * Bottom padding for the page's scrollable content, so that the floating button doesn't cover the end of the content.
 */
export const floatingBtnHeight = 88;

export type GradientColours = readonly [string, string, ...string[]];
const fadeToPage: GradientColours = [`${THEME.bg_white}00`, THEME.bg_white];

interface FloatingButtonProps {
  children: ReactNode;
  gradientColors?: GradientColours;
  floatingButtonStyles?: StyleProp<ViewStyle>;
}

/** Shows a button in a strip at the bottom of the screen, on top of the page's content. */
export function FloatingButton({
  children,
  gradientColors = fadeToPage,
  floatingButtonStyles,
}: FloatingButtonProps) {
  const { bottom } = useInsets();
  const room = { height: floatingBtnHeight + bottom, paddingBottom: bottom };
  return (
    <View style={[styles.strip, room, floatingButtonStyles]}>
      <LinearGradient colors={gradientColors} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    bottom: 0,
    width: SCREEN_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
