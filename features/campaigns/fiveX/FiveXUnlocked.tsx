/*
 * Shows the customer's 5X points of the month: an icon for each entry, then a card with a ring and
 * three lines of numbers. Both sums are computed from the same entries on each render, so ring,
 * lines and total agree with each other.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { FiveXIcon } from '../../../shared/campaigns/fiveX/FiveXIcon';
import type { FiveXData } from '../../../shared/campaigns/fiveX/format5xData';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CommonComponent } from './CommonComponent';
import { Donut } from './Donut';

export function FiveXUnlocked({ data: { fiveXpoints, processDate5x } }: { data: FiveXData }) {
  // Sums start at 0, so an empty list gives 0 points and an empty ring instead of an error.
  const credited = fiveXpoints.reduce((sum, { rewardPoints }) => sum + rewardPoints, 0);
  // `multipliedPoints` holds only what is still to come, not the total. Credited 2,616 and pending
  // 10,464 therefore add up to 13,080.
  const pending = fiveXpoints.reduce((sum, { multipliedPoints }) => sum + multipliedPoints, 0);
  // The ring compares credited with pending points, not with the total: 2,616 of 10,464 fills a
  // quarter. `topText` is the key of an icon, so it must be unique within the month. Without a
  // process date, the second line reads just "Pending".
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <VynText size="l" fontStyle="bold" accessibilityRole="header">
        You’ve unlocked 5X points this month
      </VynText>
      <View style={styles.row}>
        {fiveXpoints.map((item) => (
          <FiveXIcon key={item.topText} item={item} points={item.multipliedPoints + item.rewardPoints} />
        ))}
      </View>
      <View style={styles.card}>
        <Donut percentage={credited} max={pending} color={THEME.waitlist_blue} />
        <DashedLine />
        <CommonComponent text="Credited" points={credited} />
        <CommonComponent text={`Pending${processDate5x ? ` until ${processDate5x}` : ''}`} points={pending} />
        <CommonComponent text="Your 5X points" points={credited + pending} isHeader />
      </View>
    </ScrollView>
  );
}

/**
 * `overflow: 'hidden'` clips the ring's labels at the card's edge while they slide in from a
 * screen width away.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r, overflow: 'hidden' },
});
