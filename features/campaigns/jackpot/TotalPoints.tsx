/*
 * Shows the customer's balance and the points won in this game side by side. Both numbers go
 * through `Figure`, which formats them in the same way and is also the place where an unknown
 * balance is handled.
 */
import { StyleSheet, View } from 'react-native';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pageCard } from '../pageCard';

interface TotalPointsProps {
  /** Customer's reward points. Null if the balance is unknown. */
  availablePoints: number | null;
  wonRewards: number;
}

export const TotalPoints = ({ availablePoints, wonRewards }: TotalPointsProps) => (
  <View style={styles.card}>
    <Figure title="Your points" points={availablePoints} />
    <View style={styles.divider} />
    <Figure title="Won in this game" points={wonRewards} />
  </View>
);

/**
 * Only null gives '**'. A balance of 0 is a known value and is formatted by `getMoney` like other
 * numbers.
 */
const Figure = ({ title, points }: { title: string; points: number | null }) => (
  <View style={styles.figure}>
    <VynText size="xxs" color={THEME.text_gray}>
      {title}
    </VynText>
    <View style={styles.points}>
      <Coin size={18} />
      <VynText size="m" fontStyle="bold">
        {points === null ? '**' : getMoney(points, true, true)}
      </VynText>
    </View>
  </View>
);

/**
 * Both figures have `flex: 1`, so the divider stays in the middle even if one number is much
 * longer.
 */
const styles = StyleSheet.create({
  card: {
    ...pageCard,
    flexDirection: 'row',
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
  figure: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  points: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  divider: { width: 1, backgroundColor: THEME.bg_grey },
});
