import { type ReactElement, type ReactNode, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import type { Order } from '../../../shared/orders/Order';
import { orderStates } from '../../../shared/orders/orderStates';
import { openOrders } from '../../../shared/store/payment/openOrders';
import { Waiting } from '../../../shared/store/payment/Waiting';
import { useAnnouncement } from '../../../ui/AnnouncedText';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import type { PaidPurchase } from '../PaidPurchase';
import { StatusView } from './StatusView';
import { usePurchase } from './usePurchase';

interface PurchasePageProps {
  name: 'VoucherOrderStatus' | 'FacilitiesOrderStatus';
  service: 'STORE' | 'FACILITIES';
  /** Renders the gift card or plan that the customer has bought. */
  bought: (details: Order, onBack: () => true) => ReactElement;
  /**
   * Renders the buttons if the purchase is pending or has failed. `isFailure` is true if the customer can try again.
   */
  footer: (isFailure: boolean, onBack: () => true) => ReactNode;
}

/**
 * Shows the status of a purchase after the payment. After a successful purchase, shows the gift card or plan as soon as
 * it is loaded.
 */
export function PurchasePage({ name, ...page }: PurchasePageProps) {
  const { data, returnScreen } = useParams(name) ?? {};
  const onBack = useReturnToScreen(returnScreen, 'Store');
  if (!data?.orderData?.orderNo || !data.productDetails) return <Redirect to="OrderHistory" />;
  // The key resets the page's state if the page opens for another purchase.
  return <Purchase key={data.orderData.orderNo} {...page} name={name} purchase={data} onBack={onBack} />;
}

function Purchase({
  name,
  service,
  bought,
  footer,
  purchase: handed,
  onBack: goBack,
}: PurchasePageProps & { purchase: PaidPurchase; onBack: () => true }) {
  const navigation = useNavigation();
  const [orderData, setOrderData] = useState(handed.orderData);
  // Updates the status when a pending order is completed or has failed.
  openOrders.useResult(({ id }) => id === orderData.orderNo, setOrderData);
  const purchase = { ...handed, orderData };
  const { state, details, isLoading } = usePurchase(purchase, service, name);
  const { means, waiting = '' } = orderStates[state];
  useAnnouncement((isLoading || details !== undefined) && waiting);
  const onBack = () => {
    if (means === 'bought' || means === 'not bought') return goBack();
    // Opens the order list, because the customer could pay a second time on the previous page.
    navigation.navigate('OrderHistory', { returnScreen: 'Store' });
    return true as const;
  };
  if (isLoading)
    return (
      <Screen navigation={navigation} onBackPress={onBack}>
        <Waiting text={waiting} isHeard={false} />
      </Screen>
    );
  if (details) return bought(details, onBack);
  return (
    <StatusView {...purchase} state={state} onBack={onBack} footer={footer(means === 'not bought', onBack)} />
  );
}
