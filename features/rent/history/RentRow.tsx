/*
 * Draws one payment of the rent history: an icon for what was paid for, a small status mark on its
 * corner, the landlord, the amount and the time. The mark uses `lookOf`, as the status page does,
 * so both judge a payment alike.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RentIcon } from '../RentIcon';
import { lookOf, type RentPayment } from './RentPayment';

/**
 * Height of a row. `RentHistory` also passes it to the list as `rowHeight`, so change it only
 * here; otherwise the list would reckon with a height that the rows don't have.
 */
export const RENT_ROW = 80;

interface RentRowProps {
  payment: RentPayment;
  /** Opens the details of the payment. If undefined, the row can't be pressed. */
  onPress?: () => void;
}

/**
 * Without `onPress`, the row is disabled and also loses its chevron, so it doesn't look as if it
 * could be opened.
 */
export function RentRow({ payment, onPress }: RentRowProps) {
  const { recipientName, totalAmount, paidTime, paidFor } = payment;
  return (
    <Touchable onPress={onPress} disabled={!onPress} style={styles.row}>
      <View>
        <RentIcon paidFor={paidFor} />
        <View style={styles.badge}>
          <StatusMark isGood={lookOf(payment).isGood} size={20} />
        </View>
      </View>
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
          {recipientName || 'Your landlord'}
        </VynText>
        <View style={styles.line}>
          {totalAmount !== undefined && <MoneyComp amount={totalAmount} size="xs" fontStyle="medium" />}
          <VynText size="xxs" color={THEME.text_gray} numberOfLines={1}>
            {paidTime}
          </VynText>
        </View>
      </View>
      {onPress && <Icon name="chevron-right" size={20} color={THEME.text_gray} />}
    </Touchable>
  );
}

/**
 * The badge is placed relative to the view around the icon and sticks out 4 beyond its top right
 * corner.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: RENT_ROW,
    borderBottomWidth: 1,
    borderBottomColor: THEME.borderColor,
  },
  badge: { position: 'absolute', top: -4, right: -4 },
  texts: { flex: 1, minWidth: 0, gap: DIMENSIONS.SPACING.xs },
  // On small phones, the time moves to the next line if the amount is large.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: DIMENSIONS.SPACING.s },
});
