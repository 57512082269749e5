import type { ReactElement, ReactNode } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useWayBack } from '../../../core/navigation/useWayBack';
import type { Order } from '../../../shared/orders/Order';
import { OrderStatus } from '../../../shared/orders/OrderStatus';
import { Waiting } from '../../../shared/store/payment/Waiting';
import { Detour } from '../../../ui/Detour';
import { Screen } from '../../../ui/Screen';
import { outcomeOf } from '../outcomes';
import type { PaidPurchase } from '../PaidPurchase';
import { StatusView } from './StatusView';
import { usePurchase } from './usePurchase';

interface PurchasePageProps {
  name: 'VoucherOrderStatus' | 'FacilitiesOrderStatus';
  service: 'STORE' | 'FACILITIES';
  /** What was bought, as soon as it is there. */
  bought: (details: Order, onBack: () => true) => ReactElement;
  /** The ways on from everything else. After a failure one of them leads back, to try again. */
  foot: (isFailure: boolean, onBack: () => true) => ReactNode;
}

/** How a payment has ended. */
export function PurchasePage({ name, ...page }: PurchasePageProps) {
  const { data, returnScreen } = useParams(name) ?? {};
  const onBack = useWayBack(returnScreen, 'Store');
  if (!data?.orderData?.orderNo || !data.productDetails) return <Detour to="OrderHistory" />;
  // The next purchase may come to a page that is still open.
  return <Purchase key={data.orderData.orderNo} {...page} name={name} purchase={data} onBack={onBack} />;
}

function Purchase({
  name,
  service,
  bought,
  foot,
  purchase,
  onBack,
}: PurchasePageProps & { purchase: PaidPurchase; onBack: () => true }) {
  const navigation = useNavigation();
  const { status, details, isLoading } = usePurchase(purchase, service, name);
  if (isLoading)
    return (
      <Screen navigation={navigation} onBackPress={onBack}>
        <Waiting text={OrderStatus.loaderText('PURCHASED', 'SUCCESS')} />
      </Screen>
    );
  if (details) return bought(details, onBack);
  const isFailure = outcomeOf(status).isGood === false;
  return <StatusView {...purchase} status={status} onBack={onBack} foot={foot(isFailure, onBack)} />;
}
