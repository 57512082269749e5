/*
 * Draws a progress bar for a campaign's target, with a speech bubble above it that shows the
 * amount reached. All positions are percentages of the bar's width, worked out from `progress`, so
 * no layout has to be measured.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CardTitle } from '../CardTitle';

interface SpendProgressProps {
  spent: number;
  target: number;
  areRupees: boolean;
}

const percent = (value: number): DimensionValue => `${value}%`;

/** Shortens thousands and lakhs: 2500 → "2.5 K", 300000 → "3 L". Other amounts stay unchanged. */
function shortAmount(amount: number): string {
  if (amount > 1000 && amount < 100_000) return `${amount / 1000} K`;
  if (amount > 100_000 && amount < 10_000_000) return `${amount / 100_000} L`;
  return String(amount);
}

export function SpendProgress({ spent, target, areRupees }: SpendProgressProps) {
  // For a target above 0 this stays between 0 and 100: 600 spent of 500 gives 120, which is cut to
  // 100, so the fill can't outgrow the bar.
  const progress = Math.min(100, Math.max(0, (spent / target) * 100));
  const sign = areRupees ? '₹ ' : ' ';
  // The bubble is 25% wide, so subtracting half of that centres it over the end of the fill. A
  // progress of 40 gives a margin of 27.5. The limits 0 and 75 keep it within the bar at both
  // ends.
  const bubble = progress < 12.5 ? 0 : progress > 87.5 ? 75 : progress - 12.5;
  // Follows the end of the fill (40 gives 39) but stops at 3 and 94, so that the pointer stays
  // under the bubble when the bubble has reached its own limit.
  const pointer = progress < 5 ? 3 : progress > 95 ? 94 : progress - 1;
  return (
    <View style={styles.column}>
      <CardTitle>Your Progress</CardTitle>
      <View>
        <View style={[styles.bubble, { marginLeft: percent(bubble) }]}>
          <VynText size="xxs" fontStyle="bold" color="white" numberOfLines={1}>
            {spent >= target ? 'Amazing!' : `${sign}${spent}`}
          </VynText>
        </View>
        <View style={[styles.pointer, { marginLeft: percent(pointer) }]} />
        <View style={styles.bar}>
          <View style={[styles.filled, { width: percent(progress) }]} />
        </View>
      </View>
      <View style={styles.scale}>
        <VynText size="xxs" color={THEME.text_gray}>
          0
        </VynText>
        <VynText size="xxs" color={THEME.text_gray}>
          {`${sign}${shortAmount(target)}`}
        </VynText>
      </View>
    </View>
  );
}

/**
 * `pointer` has no size of its own: a dark top border between two transparent side borders forms a
 * triangle that points down at the bar. The bubble's width of 25% is also built into the
 * calculation of its margin above.
 */
const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.s },
  bubble: {
    width: '25%',
    alignItems: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.xs,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: THEME.bg_black,
  },
  pointer: {
    width: 0,
    height: 0,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 6,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: THEME.bg_black,
  },
  bar: { height: 10, marginTop: 4, borderRadius: 5, overflow: 'hidden', backgroundColor: THEME.bg_grey },
  filled: { height: '100%', borderRadius: 5, backgroundColor: THEME.state_success },
  scale: { flexDirection: 'row', justifyContent: 'space-between' },
});
