/*
 * Wraps its children in a plain or an animated view and adds one of three fixed shadow strengths.
 */
import { Animated, View, type ViewProps, type ViewStyle } from 'react-native';

const shadowOf = (offset: number, opacity: number, radius: number): ViewStyle => ({
  boxShadow: `0px ${offset}px ${radius}px rgba(0, 0, 0, ${opacity})`,
});

const levels: Readonly<Record<number, ViewStyle>> = {
  1: shadowOf(1, 0.2, 1.41),
  2: shadowOf(1, 0.22, 2.22),
  3: shadowOf(2, 0.23, 2.62),
};

interface ShadowBoxProps extends ViewProps {
  /** Strength of the shadow: 1, 2 or 3. Other values show no shadow. */
  type?: number;
  isAnimated?: boolean;
}

export function ShadowBox({ type = 1, isAnimated = false, style, ...rest }: ShadowBoxProps) {
  const Box = isAnimated ? Animated.View : View;
  // The shadow follows the caller's style, so it overrides a `boxShadow` in `style`; for an
  // unknown `type`, `levels[type]` is undefined and adds nothing.
  return <Box {...rest} style={[style, levels[type]]} />;
}
