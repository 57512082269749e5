import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { DIMENSIONS, SCREEN_WIDTH } from '../../ui/theme/THEME';

export interface BarStyle {
  barInActiveColor: string;
  barActiveColor: string;
  barHeight: number;
}

interface StoryProgressProps {
  count: number;
  /** Index of the current slide, whose progress bar is filling. */
  index: number;
  isRunning: boolean;
  /** Time for which each slide is visible, in milliseconds. */
  duration: number;
  onFull: () => void;
  barStyle: BarStyle;
}

export function StoryProgress({ count, index, isRunning, duration, onFull, barStyle }: StoryProgressProps) {
  const progress = useBarProgress(index, isRunning, duration, onFull);
  const { barInActiveColor, barActiveColor, barHeight } = barStyle;
  const width = (SCREEN_WIDTH - 2 * SIDE - (count - 1) * GAP) / count;
  const filling = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  const bars = Array.from({ length: count }, (_, bar) => bar);
  return (
    <View style={[styles.row, !isRunning && styles.unseen]}>
      {bars.map((bar) => (
        <View key={bar} style={[styles.bar, { width, height: barHeight, backgroundColor: barInActiveColor }]}>
          {bar <= index && (
            <Animated.View
              // Replaces the view when the next slide starts. On Android, the old view would keep its last position, so
              // the bar of a skipped slide would not be full.
              key={String(bar === index)}
              style={[
                { width, height: barHeight, borderRadius: barHeight, backgroundColor: barActiveColor },
                bar === index && { transform: [{ translateX: filling }] },
              ]}
            />
          )}
        </View>
      ))}
    </View>
  );
}

/** Returns the animated progress of the current slide, from 0 to 1. */
function useBarProgress(index: number, isRunning: boolean, duration: number, onFull: () => void) {
  const progress = useRef(new Animated.Value(0)).current;
  const reached = useRef({ index, share: 0 });
  const newestOnFull = useRef(onFull);
  useEffect(() => {
    newestOnFull.current = onFull;
  });

  useEffect(() => {
    if (reached.current.index !== index) reached.current = { index, share: 0 };
    const { share } = reached.current;
    progress.setValue(share);
    if (!isRunning) return;
    const start = Date.now();
    const fill = Animated.timing(progress, {
      toValue: 1,
      duration: (1 - share) * duration,
      easing: Easing.linear,
      useNativeDriver: displayInfo.nativeDriver,
    });
    fill.start(({ finished }) => finished && newestOnFull.current());
    return () => {
      fill.stop();
      reached.current = { index, share: Math.min(share + (Date.now() - start) / duration, 1) };
    };
  }, [index, isRunning, duration, progress]);

  return progress;
}

const GAP = 4;
const SIDE = DIMENSIONS.SPACING.r;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: SIDE },
  unseen: { opacity: 0 },
  bar: { overflow: 'hidden', borderRadius: 4 },
});
