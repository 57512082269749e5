/*
 * Shows a gold "NEW" pill that grows and shrinks four times after mounting and then rests at its
 * normal size. It stays still if the device asks for reduced motion.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { palette } from '../../../ui/theme/palette';
import { VynText } from '../../../ui/VynText';

export function NewBadge() {
  // The initializer function creates one value per mount. It stays the same on later renders, so
  // the effect doesn't restart the animation.
  const [beat] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (displayInfo.reducesMotion()) return;
    const to = (toValue: number) =>
      Animated.timing(beat, { toValue, duration: 330, useNativeDriver: displayInfo.nativeDriver });
    // One beat takes 2 × 330 = 660 ms, so four take about 2.6 seconds.
    const beating = Animated.loop(Animated.sequence([to(1.12), to(1)]), { iterations: 4 });
    beating.start();
    return () => beating.stop();
  }, [beat]);
  return (
    <Animated.View style={[styles.pill, { transform: [{ scale: beat }] }]}>
      <VynText size="smallest" fontStyle="bold">
        NEW
      </VynText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 8, backgroundColor: palette.gold },
});
