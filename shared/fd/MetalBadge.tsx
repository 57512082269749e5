/*
 * Runs an endless pulse from full size to 90% and back, two seconds per round, from mounting to
 * unmounting. If the customer prefers reduced motion, the badge stays still at full size.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

/** Shows a pulsing badge below a deposit amount that is large enough for the free metal card. */
export function MetalBadge() {
  // The initializer creates one value for the lifetime of the badge. A new value at each render
  // would lose its link to the running animation.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (displayInfo.reducesMotion()) return;
    const towards = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: 1000, useNativeDriver: displayInfo.nativeDriver });
    // The sequence ends at 1, where the next round starts, so the loop has no visible jump.
    const pulsing = Animated.loop(Animated.sequence([towards(0.9), towards(1)]));
    pulsing.start();
    return () => pulsing.stop();
  }, [scale]);
  return (
    <Animated.View pointerEvents="none" style={[styles.badge, { transform: [{ scale }] }]}>
      <VynText size="xxxs" fontStyle="bold" color="white" numberOfLines={1}>
        Free Metal Card
      </VynText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    bottom: -10,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 10,
    backgroundColor: THEME.bg_black,
  },
});
