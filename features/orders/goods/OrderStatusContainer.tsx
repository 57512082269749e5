/*
 * Draws the delivery card of an order: one row for each entry in the shipment's history, then a
 * closing line and the address. The newest entry steers the card, because without one nothing is
 * drawn, and a cancelled one takes the place of the expected delivery date. The component keeps no
 * state, so it changes only with the order and shipment that PhysicalGoodOrderDetails passes in.
 */
import { StyleSheet, View } from 'react-native';
import { openLink } from '../../../core/links/openLink';
import type { Order } from '../../../shared/orders/Order';
import { StoreCard } from '../../../shared/store/StoreCard';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { deliveryLine } from './deliveryLine';
import { OrderUpdates } from './OrderUpdates';
import type { ShipmentTracking } from './shipments';

interface OrderStatusContainerProps {
  order: Order;
  shipment: ShipmentTracking;
}

/** Shows each step of a delivery so far, and the delivery address. */
export function OrderStatusContainer({ order, shipment }: OrderStatusContainerProps) {
  // The "Track order" button depends on `trackUrl` alone, while `trackNumber` is handed to each
  // row, which decides for itself whether to show it.
  const { history, deliveryTimeline, trackUrl, trackNumber } = shipment;
  const last = history.at(-1);
  // With an empty history the whole card is left out, including the address. Code below can
  // therefore rely on at least one step.
  if (!last) return null;
  // Only the newest status counts. History "pending", "canceled" gives true, so "Order Cancelled"
  // appears and "Delivery by …" is hidden even if a date is known.
  const isCancelled = last.status === 'closed' || last.status === 'canceled';
  const { deliveryAddress } = order;
  return (
    <StoreCard>
      <View style={styles.head}>
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
          Status
        </VynText>
        {trackUrl && <UnderlineButton text="Track order" fontSize="xxs" onPress={() => openLink(trackUrl)} />}
      </View>
      <View>
        {history.map((item, index) => (
          <OrderUpdates
            // The index is a stable key, because the sequence of the steps never changes.
            key={`${index} ${item.status}`}
            item={item}
            index={index}
            size={history.length}
            trackNumber={trackNumber}
          />
        ))}
      </View>
      {isCancelled ? (
        <View style={styles.end}>
          <Icon name="cancel" size={18} color={THEME.state_failed} />
          <AnnouncedText fontStyle="semiBold">Order Cancelled</AnnouncedText>
        </View>
      ) : (
        deliveryTimeline && (
          <VynText fontStyle="semiBold" textAlign="left">
            {`Delivery by ${deliveryTimeline}`}
          </VynText>
        )
      )}
      {deliveryAddress && (
        <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
          <VynText size="xxs" fontStyle="semiBold">
            To:
          </VynText>
          {` ${deliveryLine(deliveryAddress)}`}
        </VynText>
      )}
    </StoreCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  end: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
