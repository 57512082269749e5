import { memo } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { type Order, statusTextOf } from '../../../shared/orders/Order';
import { PHYSICAL_GOOD_ORDER } from '../../../shared/orders/TransactionDetailType';
import { OrderCard } from '../OrderCard';
import { purchaseDay } from '../purchaseDay';
import { opacityOf, tagOf, toneOf } from '../statusLooks';

/** One purchase in the store. */
export const OrderListComponent = memo(function OrderListComponent({ item }: { item: Order }) {
  const navigation = useNavigation();
  const { orderNo, category, itemName, itemIconUrl, netAmount } = item;
  const status = statusTextOf(item);
  const open = () =>
    navigation.navigate(
      'VoucherOrderDetails',
      category === 'PHYSICAL_GOODS'
        ? { orderNo, ORDER_DETAILS_CATEGORY: PHYSICAL_GOOD_ORDER }
        : { orderNo, BBPS_CATEGORY: category },
    );
  return (
    <OrderCard
      iconUrl={itemIconUrl}
      tag={tagOf(status)}
      tone={toneOf(status)}
      name={itemName ?? `Order ${orderNo}`}
      amount={netAmount}
      date={purchaseDay(item)}
      opacity={opacityOf(status)}
      onPress={open}
    />
  );
});
