import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { displayInfo } from '../../../platform/displayInfo';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

const STEPS = 15;
const TOTAL = 20;

/** Returns the random steps of the progress bar: 15 whole numbers with a sum of 20. */
function drawSteps(): number[] {
  let rest = TOTAL;
  const steps = Array.from({ length: STEPS - 1 }, () => {
    const step = Math.floor(Math.random() * rest);
    rest -= step;
    return step;
  });
  return [...steps, rest];
}

/** Progress bar for a task of unknown duration. The bar grows slowly and never fills completely. */
export function KycProgressBar() {
  const [value] = useState(() => new Animated.Value(0));

  useFocusEffect(() => {
    value.setValue(0);
    let reached = 0;
    const motions = drawSteps().flatMap((step) => {
      reached += step;
      return [
        Animated.timing(value, {
          toValue: reached,
          duration: 2000 + Math.floor(Math.random() * 3001),
          easing: Easing.ease,
          useNativeDriver: displayInfo.nativeDriver,
        }),
        Animated.delay(1500),
      ];
    });
    const motion = Animated.sequence(motions);
    motion.start();
    return () => {
      motion.stop();
      value.setValue(0);
    };
  });

  // Moves a full-width bar in from the left. The track hides the rest of the bar.
  const translateX = value.interpolate({
    inputRange: [0, 100],
    outputRange: [-DIMENSIONS.CONTAINER_WIDTH, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: 80, height: 5, borderRadius: 3, overflow: 'hidden', backgroundColor: THEME.bg_less_prone },
  fill: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 5,
    borderRadius: 3,
    backgroundColor: THEME.waitlist_blue,
  },
});
