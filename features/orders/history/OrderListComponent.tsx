/*
 * Turns one store order into an `OrderCard` row: the order's state gives the tag and its tone, and
 * a press opens the details page for that order number.
 */
import { memo } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Order } from '../../../shared/orders/Order';
import { orderStates, stateByTag } from '../../../shared/orders/orderStates';
import { PHYSICAL_GOOD_ORDER } from '../../../shared/orders/TransactionDetailType';
import { OrderCard } from '../OrderCard';
import { purchaseDay } from '../purchaseDay';

/** Store purchase in the order list. */
export const OrderListComponent = memo(function OrderListComponent({ item }: { item: Order }) {
  const navigation = useNavigation();
  const { orderNo, category, itemName, itemIconUrl, netAmount } = item;
  const { tag, tone } = orderStates[stateByTag(item)];
  // The details page needs the kind as well as the number. 'PHYSICAL_GOODS' is replaced by the
  // constant `PHYSICAL_GOOD_ORDER`, while another category, such as 'VOUCHER', is passed on
  // unchanged.
  const open = () =>
    navigation.navigate('VoucherOrderDetails', {
      orderNo,
      kind: category === 'PHYSICAL_GOODS' ? PHYSICAL_GOOD_ORDER : category,
    });
  return (
    <OrderCard
      iconUrl={itemIconUrl}
      tag={tag}
      tone={tone}
      name={itemName ?? `Order ${orderNo}`}
      amount={netAmount}
      date={purchaseDay(item)}
      onPress={open}
    />
  );
});
