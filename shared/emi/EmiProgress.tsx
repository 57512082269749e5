/*
 * Draws a thin track and fills it from the left up to `share`. One animated value drives the width
 * of the fill, and an effect moves this value whenever `share` changes.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { THEME } from '../../ui/theme/THEME';

interface EmiProgressProps {
  /** Filled share of the bar, from 0 to 1. */
  share: number;
  color: string;
  style?: StyleProp<ViewStyle>;
}

const ANIMATION_MS = 2250;

/** Shows how many instalments are already on bills, as an animated progress bar. */
export function EmiProgress({ share, color, style }: EmiProgressProps) {
  // The initializer runs only on the first render, so later renders keep the same animated value.
  // With reduced motion the value starts at `share`, so the bar doesn't grow from 0 when it
  // appears.
  const [shown] = useState(() => new Animated.Value(displayInfo.reducesMotion() ? share : 0));
  useEffect(() => {
    // The native driver can't animate `width`, so this animation has to run in JavaScript.
    const filling = Animated.timing(shown, {
      toValue: share,
      duration: ANIMATION_MS,
      useNativeDriver: false,
    });
    filling.start();
    // Stops the old animation when `share` changes or the bar is removed.
    return () => filling.stop();
  }, [shown, share]);

  // A value of 0.25 becomes a width of 25%. `clamp` keeps values outside the range at 0% or 100%.
  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'], extrapolate: 'clamp' });
  return (
    <View style={[styles.track, style]}>
      {share > 0 && <Animated.View style={[styles.fill, { width, backgroundColor: color }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: THEME.bg_less_prone },
  fill: { height: '100%', borderRadius: 12 },
});
