/*
 * Shows what a customer needs to use a gift card: its validity, the code and PIN to copy, and a
 * button that leads to the merchant. Each part depends on its own field of the order, so a card
 * with only a PIN or without a link simply shows fewer parts. An expired card is dimmed and its
 * date is worded differently.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '../../../shared/orders/Order';
import { stateByTag } from '../../../shared/orders/orderStates';
import { outlined, VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CopyTextContainer } from './CopyTextContainer';
import { expiryDay } from './expiryDay';
import { redeemNow } from './redeemNow';

/** Lower half of the gift card picture, with the code, the PIN and the expiry date. */
export const SuccessLower = memo(function SuccessLower({ voucher: order }: { voucher: Order }) {
  // An order without a voucher leaves all three undefined. Each `CopyTextContainer` then renders
  // nothing, and the text about the missing code appears instead.
  const { redemptionCode, redemptionPin, redemptionLink } = order.voucher ?? {};
  // Expiry is decided by the order's state, not by comparing `day` with today's date.
  const isExpired = stateByTag(order) === 'EXPIRED';
  const day = expiryDay(order);
  return (
    <View style={[styles.column, isExpired && styles.expired]}>
      {day && (
        <View style={styles.validity}>
          <Icon name="schedule" size={16} />
          <VynText size="xxs">{` ${isExpired ? 'Expired on' : 'Valid till'} ${day}`}</VynText>
        </View>
      )}
      <CopyTextContainer title="Redemption Code" secret="code" code={redemptionCode} />
      <CopyTextContainer title="Redemption PIN" secret="pin" code={redemptionPin} />
      {!redemptionCode && !redemptionPin && (
        <VynText color={THEME.text_body_main}>
          The merchant has not sent your gift card code yet. Please check My Purchases again later.
        </VynText>
      )}
      {redemptionLink && (
        <VynButton
          text="Redeem Now"
          {...outlined}
          height={44}
          width="100%"
          onPress={() => redeemNow(order)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  expired: { opacity: 0.5 },
  validity: {
    alignSelf: 'stretch',
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.SPACING.s,
    backgroundColor: THEME.bg_yellow_info,
  },
});
