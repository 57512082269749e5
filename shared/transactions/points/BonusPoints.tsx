/*
 * Shows the reward points of a transaction in one of three layouts, which the caller selects with
 * `from`. `Point.getBonusData` supplies the total and its parts. The list layout shows a line for
 * each part, the details layout can join the parts with plus icons, and the remaining cases show
 * only the total.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { Point } from '../../../ui/money/Point';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { CardTransaction } from '../CardTransaction';
import { isReversed } from '../isReversed';
import { bonusPointsTypes } from './bonusPointsTypes';

interface BonusPointsProps {
  transaction?: CardTransaction;
  /**
   * One of the values in `bonusPointsTypes`. With any other value, including the default "",
   * nothing is shown.
   */
  from?: string;
}

const { TransactionView, DetailsView, ListView } = bonusPointsTypes;

export function BonusPoints({ transaction = {}, from = '' }: BonusPointsProps) {
  const { showPoints, logo, transViewPoint: total, points } = Point.getBonusData(transaction);
  // The layouts below rely on `total`, so this check must come before them.
  if (!showPoints || !total || isReversed(transaction)) return null;

  if (from === ListView)
    return (
      <View style={styles.list}>
        <VynText fontStyle="bold" textAlign="left">
          Rewards
        </VynText>
        {points.map((point) => (
          <View key={point.type} style={styles.line}>
            <VynText size="xxs" color="inactive" textAlign="left" style={styles.text}>
              {point.text}
            </VynText>
            <View style={styles.points}>
              {Point.getLogo(undefined, point.state)}
              {point.getComp()}
            </View>
          </View>
        ))}
      </View>
    );

  // Three parts are shown with two plus icons between them. If the total is in the state `credit`
  // or there are no parts, the details page falls through to the total below.
  if (from === DetailsView && total.state !== Point.states.credit && points.length > 0)
    return (
      <View style={styles.row}>
        {Point.getLogo(undefined, total.state)}
        {points.map((point, index) => (
          <Fragment key={point.type}>
            {index > 0 && (
              <View style={styles.plus}>
                <Icon name="add" size={12} />
              </View>
            )}
            {point.getComp()}
          </Fragment>
        ))}
      </View>
    );

  // `ListView` has already returned above, so only the other two layouts get past this line.
  if (from !== TransactionView && from !== DetailsView) return null;
  return (
    <View style={styles.row}>
      {logo}
      {total.getComp()}
    </View>
  );
}

/**
 * In `line`, the text takes up the free width, which moves the points to the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xxs,
  },
  plus: { marginHorizontal: 2 },
  list: { width: DIMENSIONS.CONTAINER_WIDTH, gap: 10, paddingBottom: 10 },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  points: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
