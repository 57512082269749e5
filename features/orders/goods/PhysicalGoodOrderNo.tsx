/*
 * Draws the card that identifies an order: its number and time above the dashed line, its picture,
 * name and amount below. All values come from the order, and a missing time, name or amount is
 * left out or replaced, so an incomplete order still gives a full card. The item count is fixed
 * text and isn't read from the order.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import type { Order } from '../../../shared/orders/Order';
import { StoreCard } from '../../../shared/store/StoreCard';
import { DashedLine } from '../../../ui/DashedLine';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

export function PhysicalGoodOrderNo({ orderDetails }: { orderDetails: Order }) {
  // `netAmount` is the figure that PhysicalOrderPaymentDetails calls "Total amount paid". Its
  // "Transaction Amount" is `payeeAmount`, so the two cards can show different sums. An amount of
  // 0 is shown as it is, because `??` replaces only null and undefined.
  const { orderNo, createdAt, itemIconUrl, itemName, netAmount } = orderDetails;
  // Holds only the time of day; the purchase date is in the payment card. A time of 02:15 PM gives
  // "02:15 PM | 1 item". Without `createdAt` the filter drops this part together with its
  // separator, which leaves "1 item".
  const time = createdAt === undefined ? '' : getFormattedDate({ date: createdAt, format: 'hh:mm A' });
  return (
    <StoreCard>
      <View style={styles.row}>
        <View style={styles.texts}>
          <VynText size="s" fontStyle="bold" textAlign="left" selectable>
            {`Order Number #${orderNo}`}
          </VynText>
          <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
            {[time, '1 item'].filter(Boolean).join(' | ')}
          </VynText>
        </View>
        <RoundIcon name="redeem" size={48} />
      </View>
      <DashedLine />
      <View style={styles.row}>
        <View style={styles.icon}>
          <VynStoreImage uri={itemIconUrl} containerStyle={styles.picture} />
        </View>
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left">
            {itemName ?? 'Your order'}
          </VynText>
          <View style={styles.row}>
            <MoneyComp amount={netAmount ?? '₹ –'} hideSuperScript />
            <VynText size="xxs" textAlign="right" color={THEME.text_gray} style={styles.count}>
              1 item
            </VynText>
          </View>
        </View>
      </View>
    </StoreCard>
  );
}

/**
 * `row` is used for the heading, the item and the price line. `texts` takes the width that the
 * icon beside it leaves free. The picture, 56 high, is centred in a frame of 90 with a border of
 * 1, so 16 remain above and below it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  icon: {
    width: '30%',
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderColor: THEME.borderColor,
  },
  picture: { width: 56, height: 56 },
  count: { flex: 1 },
});
