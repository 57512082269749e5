import { Animated, StyleSheet } from 'react-native';
import { PointsText } from '../../../shared/rewards/points/PointsText';
import { pointsFor } from '../../../shared/rewards/points/spendPoints';
import { getMoney } from '../../../ui/money/getMoney';
import { PAGE_MARGIN, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Entry } from './entries';
import { ENTRY_WIDTH } from './stageSizes';

interface EntryLabelProps {
  entry: Entry;
  index: number;
  /** Horizontal scroll position of the row that contains this entry. */
  offset: Animated.Value;
}

/**
 * Shows how many points the customer needs to pay `entry`, and what the points are worth. The label is visible while
 * the entry is in the middle of the screen. When the customer scrolls to the next entry, the label slides out to the
 * right.
 */
export function EntryLabel({ entry, index, offset }: EntryLabelProps) {
  if (entry.kind === 'locked') return null;
  const use = entry.kind === 'points' ? 'off your bill' : `for ${entry.merchant ?? 'a purchase'}`;
  const slide = offset.interpolate({
    inputRange: [index * ENTRY_WIDTH, (index + 1) * ENTRY_WIDTH],
    outputRange: [0, SCREEN_WIDTH],
  });
  const opacity = offset.interpolate({
    inputRange: [index - 0.5, index, index + 1].map((place) => place * ENTRY_WIDTH),
    outputRange: [0, 1, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.label, { opacity, transform: [{ translateX: slide }] }]}>
      <PointsText points={pointsFor(entry.amount)} before="- " after=" Points" fontStyle="semiBold" />
      <VynText color={THEME.text_body_main} numberOfLines={1}>
        {`${getMoney(entry.amount)} ${use}`}
      </VynText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', width: SCREEN_WIDTH, paddingHorizontal: PAGE_MARGIN },
});
