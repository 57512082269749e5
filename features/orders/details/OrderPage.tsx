import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { renew } from '../../../core/requests/renew';
import type { Order } from '../../../shared/orders/Order';
import { showInLists } from '../../../shared/orders/orderLists';
import type { StoreService } from '../../../shared/orders/StoreService';
import { openOrders } from '../../../shared/store/payment/openOrders';
import { storeError } from '../../../shared/store/storeError';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { Reading } from '../../../ui/placeholders/Reading';
import { TopPage } from '../../../ui/TopPage';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { orderDetails } from './orderDetails';

/** What every kind of order's page is told. */
export interface OrderPageProps {
  orderNo: string;
  onBack: () => true;
}

interface Props extends OrderPageProps {
  title: string;
  service: StoreService;
  pageName: string;
  /** While something else that belongs to the order is on its way. */
  isLoading?: boolean;
  foot?: (order: Order) => ReactNode;
  children: (order: Order) => ReactNode;
}

/** One order, as the company knows it now. */
export function OrderPage({
  orderNo,
  onBack,
  title,
  service,
  pageName,
  isLoading = false,
  foot,
  children,
}: Props) {
  const reading = orderDetails({ orderNo, service });
  const { data: order, hasFailed } = reading.use();
  const isShown = order !== undefined && !isLoading;
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  useEffect(() => {
    // It may have gone on since somebody looked.
    reading.readAgain().then(
      (now) => {
        VynStoreEvent.purchaseStatusEvent(now);
        showInLists(now);
      },
      () => {},
    );
  }, [reading]);
  openOrders.useEnd(
    ({ id }) => id === orderNo,
    () => renew([reading]),
  );

  return (
    <TopPage
      navigation={useNavigation()}
      title={title}
      onBackPress={onBack}
      isError={!order && hasFailed}
      errorConfig={storeError(reading.refresh)}
      foot={foot && isShown && foot(order)}
    >
      {isShown ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <Reading what="this order" hasFailed={hasFailed} onRetry={reading.refresh} placeholder={null}>
            {children(order)}
          </Reading>
        </ScrollView>
      ) : (
        <VynLoader />
      )}
    </TopPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
