/*
 * Compares a points balance with the price of a chest and renders the result as a card with two
 * lines. A single comparison picks the border colour, the tint of the first line and the wording
 * of the second, so these cannot contradict each other. Both amounts go through the same
 * formatter.
 */
import { StyleSheet, View } from 'react-native';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ChestPointsCardProps {
  ptsAvailable: number;
  perwinCost: number;
}

const figure = (points: number) => `${getMoney(points, true, true)} Points`;

/**
 * Shows the customer's points and the price of a prize chest. If the customer has too few points, the card shows the
 * number of missing points instead of the price.
 */
export function ChestPointsCard({ ptsAvailable, perwinCost }: ChestPointsCardProps) {
  // A balance equal to the price is enough, so the missing amount is above zero whenever it is
  // shown. With 300 points and a price of 500, the second line asks for 200 more.
  const isEnough = ptsAvailable >= perwinCost;
  return (
    <View style={[styles.card, { borderColor: isEnough ? THEME.state_success : THEME.state_failed }]}>
      <View style={[styles.line, { backgroundColor: isEnough ? '#e8f7e8' : '#feeff0' }]}>
        <VynText>Available</VynText>
        <Coin />
        <VynText fontStyle="bold">{figure(ptsAvailable)}</VynText>
      </View>
      <View style={styles.line}>
        <VynText size="xxs">{isEnough ? 'Unlock this offer with' : 'You need'}</VynText>
        <Coin />
        <VynText size="xxs" fontStyle="semiBold" style={styles.text}>
          {isEnough ? figure(perwinCost) : `${figure(perwinCost - ptsAvailable)} more to unlock this offer`}
        </VynText>
      </View>
    </View>
  );
}

/**
 * The hidden overflow clips the tinted first line to the rounded corners, and flexShrink lets a
 * long amount wrap inside the row.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
  },
  line: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
  },
  text: { flexShrink: 1 },
});
