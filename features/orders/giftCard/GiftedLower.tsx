/*
 * Tells the sender that the gift card has gone out, shows until when it is valid, and offers to
 * share it again. The prop is called `voucher` but holds the whole order, which is passed on to
 * `expiryDay` and `GiftShare`.
 */
import { StyleSheet, View } from 'react-native';
import type { Order } from '../../../shared/orders/Order';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { expiryDay } from './expiryDay';
import { GiftShare } from './GiftShare';

/** Lower half of the gift card picture if the customer has sent the gift card to someone else. */
export function GiftedLower({ voucher: order }: { voucher: Order }) {
  // Without a name, the text falls back to "your friend" and the share buttons are left out.
  const { recipientName } = order;
  const day = expiryDay(order);
  return (
    <View style={styles.column}>
      {day && <VynText size="xxs" fontStyle="bold">{`Valid till ${day}`}</VynText>}
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold">
          Woohoo!
        </VynText>
        <VynText>{`The gift card has been shared to ${recipientName ?? 'your friend'}`}</VynText>
      </View>
      {recipientName && <GiftShare details={order} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
