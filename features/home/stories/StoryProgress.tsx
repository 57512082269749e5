/*
 * Draws a story's row of equally wide bars. Those before `index` are full, the one at `index`
 * follows `progress`, and later ones stay empty. The fill is moved rather than widened, because
 * React Native's native driver can animate a transform but not a width.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';

export interface BarStyle {
  barInActiveColor: string;
  barActiveColor: string;
  barHeight: number;
}

interface StoryProgressProps {
  count: number;
  index: number;
  /** How full the bar of the slide on show is, from 0 to 1. */
  progress: Animated.Value;
  barStyle: BarStyle;
}

/** One bar for each slide. */
export function StoryProgress({ count, index, progress, barStyle }: StoryProgressProps) {
  const { barInActiveColor, barActiveColor, barHeight } = barStyle;
  // With 4 bars, a screen of 360 and sides of 16, each bar gets (360 - 32 - 12) / 4 = 79.
  const width = (SCREEN_WIDTH - 2 * SIDE - (count - 1) * GAP) / count;
  // With a width of 80 and progress 0.25, the fill sits at -60, so 20 show. The bar's hidden
  // overflow cuts off the rest.
  const filling = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  const bars = Array.from({ length: count }, (_, bar) => bar);
  return (
    <View style={styles.row}>
      {bars.map((bar) => (
        <View key={bar} style={[styles.bar, { width, height: barHeight, backgroundColor: barInActiveColor }]}>
          {bar <= index && (
            <Animated.View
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

const GAP = 4;
const SIDE = DIMENSIONS.SPACING.r;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: SIDE },
  bar: { overflow: 'hidden', borderRadius: 4 },
});
