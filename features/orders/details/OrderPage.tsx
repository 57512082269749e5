/*
 * Loads one order by its number and service, and leaves the drawing of the loaded order to the
 * caller. The query supplies the cached order and the failure flag, from which the page chooses
 * between a loader, the order and a warning. Opening the page, pressing a retry button and a
 * payment result all refetch through this same query.
 */
import { type ReactNode, useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Order } from '../../../shared/orders/Order';
import type { StoreService } from '../../../shared/orders/StoreService';
import { openOrders } from '../../../shared/store/payment/openOrders';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { orderDetails } from './orderDetails';

export interface OrderPageProps {
  orderNo: string;
  onBack: () => true;
}

interface Props extends OrderPageProps {
  title: string;
  service: StoreService;
  pageName: string;
  /** True while other data for the page is loading, such as the delivery status. */
  isLoading?: boolean;
  /**
   * Drawn only while the order itself is shown. If the order couldn't be loaded, the "Check
   * status" button takes its place.
   */
  footer?: (order: Order) => ReactNode;
  children: (order: Order) => ReactNode;
}

/** Loads an order and shows the page that `children` returns for it. */
export function OrderPage({
  orderNo,
  onBack,
  title,
  service,
  pageName,
  isLoading = false,
  footer,
  children,
}: Props) {
  const query = orderDetails({ orderNo, service });
  const { data: order, hasFailed } = query.useData();
  const isShown = order !== undefined && !isLoading;
  // True only if there is no order at all. If a refetch fails while a cached order exists, the
  // order stays on the page and `QueryContent` is told about the failure. This doesn't wait for
  // `isLoading`, so the warning can replace the loader while other data is still loading.
  const isUnread = !order && hasFailed;
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  // Refetches the order, because its status may have changed since it was cached.
  const load = useCallback(
    () => void query.refetch().then(VynStoreEvent.purchaseStatusEvent, () => {}),
    [query],
  );
  // Runs again whenever `query` is a different object, so `orderDetails` has to return the same
  // object for the same order. Otherwise each render would start another request.
  useEffect(load, [load]);
  // Refetches when the result of this order's payment arrives, ignoring the results of other
  // orders. Unlike `load`, this logs no purchase status event.
  openOrders.useResult(
    ({ id }) => id === orderNo,
    () => void query.refetch().catch(() => {}),
  );

  return (
    <ScreenWithHeader
      navigation={useNavigation()}
      title={title}
      onBackPress={onBack}
      footer={
        isUnread ? <VynButton text="Check status" onPress={load} /> : footer && isShown && footer(order)
      }
    >
      {isUnread ? (
        // Tells customers not to pay again, because some customers come here directly after a payment.
        <View style={styles.middle}>
          <Message
            picture={<StatusMark isGood={null} />}
            title="Order status not available"
            paragraphs={['We couldn’t check this order. If you have already paid, please don’t pay again.']}
          />
        </View>
      ) : isShown ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <QueryContent what="this order" hasFailed={hasFailed} onRetry={load} placeholder={null}>
            {children(order)}
          </QueryContent>
        </ScrollView>
      ) : (
        <VynLoader />
      )}
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
