/*
 * Shows one reward of a stamp campaign: its name and points on the left, a status badge on the
 * right and, while a credit is still to come, a sentence with its day below. The component keeps
 * no state and works everything out from its props on each render.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CardTitle } from '../CardTitle';
import { StampBadge } from './StampBadge';

interface RewardStatusProps {
  status: string;
  name: string;
  points: number;
  /** Date when the points are credited. Undefined if the campaign has no fixed date. */
  creditOn?: string | number;
}

export function RewardStatus({ status, name, points, creditOn }: RewardStatusProps) {
  // An empty string means that there is no sentence about the credit, and the check on `day` below
  // relies on that. A reward that is already credited gives it, and so does a missing `creditOn`.
  // A numeric `creditOn` of 0 counts as missing too.
  const day =
    status === 'CREDITED' || !creditOn ? '' : getFormattedDate({ date: creditOn, format: 'DD MMMM, YYYY' });
  return (
    <View style={styles.column}>
      <CardTitle>Rewards Status</CardTitle>
      <View style={styles.row}>
        <View style={styles.what}>
          <VynText textAlign="left" numberOfLines={2}>
            {name}
          </VynText>
          <View style={styles.points}>
            <Coin />
            <VynText fontStyle="bold">{getMoney(points, true, true)}</VynText>
          </View>
        </View>
        <StampBadge status={status} text={status === 'READY_FOR_CUMULATIVE_CREDIT' ? 'PENDING' : status} />
      </View>
      {day !== '' && (
        <VynText size="xxs" textAlign="left">
          {'Reward points will be credited by '}
          <VynText size="xxs" fontStyle="bold">
            {day}
          </VynText>
        </VynText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  what: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  points: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
