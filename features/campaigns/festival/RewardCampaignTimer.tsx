/*
 * Counts down to the start of the festival and shows the time left as days, hours and minutes. The
 * countdown hook works in seconds and calls onEnd, with which the parent replaces this card.
 */
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/helpers/dates';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useCountdown } from '../../../ui/useCountdown';
import { VynText } from '../../../ui/VynText';
import { pageCard } from '../pageCard';

interface RewardCampaignTimerProps {
  /** Time from the first render until the festival starts, in milliseconds. */
  diff: number;
  onEnd: () => void;
}

export function RewardCampaignTimer({ diff, onEnd }: RewardCampaignTimerProps) {
  // Converts to whole seconds, rounded to the nearest: 90,400 ms becomes 90.
  const { left } = useCountdown(Math.round(diff / 1000), { onEnd });
  // The seconds are cut off, so during the last minute all three parts show zero although the
  // countdown is still running.
  const minutes = Math.floor(left / 60);
  // For 93,784 seconds left, minutes is 1563. That gives 1 day (1440 minutes), 26 % 24 = 2 hours
  // and 1563 % 60 = 3 minutes. Days have no upper limit.
  const parts = [
    ['days', Math.floor(minutes / 1440)],
    ['hours', Math.floor(minutes / 60) % 24],
    ['minutes', minutes % 60],
  ] as const;
  // The row is a single accessible element with its own label, so a screen reader says "1 days, 2
  // hours, 3 minutes" instead of reading digits, colons and units one by one.
  return (
    <View style={styles.card}>
      <VynText fontStyle="semiBold">Offer starts in</VynText>
      <View
        accessible
        accessibilityLabel={parts.map(([unit, count]) => `${count} ${unit}`).join(', ')}
        style={styles.row}
      >
        {parts.map(([unit, count], index) => (
          <View key={unit} style={styles.row}>
            {index > 0 && (
              <VynText size="xl" color={THEME.text_gray}>
                :
              </VynText>
            )}
            <View style={styles.part}>
              <VynText size="xxl" fontStyle="bold">
                {twoDigits(count)}
              </VynText>
              <VynText size="xxs" color={THEME.text_gray}>
                {unit}
              </VynText>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...pageCard,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  part: { width: 64, alignItems: 'center' },
});
