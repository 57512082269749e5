/*
 * Grey placeholder bar that pulses while content loads.
 */
import { useEffect, useRef } from 'react';
import { Animated, type DimensionValue, StyleSheet } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

export function LineLoader({ width, height }: { width: DimensionValue; height: number }) {
  const opacity = useRef(new Animated.Value(0.5)).current;
  useEffect(() => {
    // With reduced motion, the bar stays at its initial opacity of 0.5.
    if (displayInfo.reducesMotion()) return;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 750, useNativeDriver: displayInfo.nativeDriver });
    // One cycle takes 1.5 seconds and ends at the opacity where it began, so the repeat shows no
    // jump.
    const loop = Animated.loop(Animated.sequence([fadeTo(0.75), fadeTo(0.5)]));
    loop.start();
    // Without this, the animation would go on after unmounting.
    return () => loop.stop();
  }, [opacity]);
  return <Animated.View style={[styles.bar, { width, height, opacity }]} />;
}

const styles = StyleSheet.create({
  bar: { borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_0_5, backgroundColor: THEME.bg_grey },
});
