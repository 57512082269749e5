import { StyleSheet, View } from 'react-native';
import { useTask } from '../../../core/navigation/useTask';
import { type Order, statusTextOf } from '../../../shared/orders/Order';
import { OrderStatus } from '../../../shared/orders/OrderStatus';
import type { StoreService } from '../../../shared/store/Service';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { InfoButton } from '../info/InfoButton';
import { getDownloadReceipt } from './getDownloadReceipt';
import { type LetterTemplate, writeAboutOrder } from './writeAboutOrder';

interface OrderActionsProps {
  order: Order;
  service: StoreService;
  /** What it is, in a letter to the support: "Gift Card". */
  productType: string;
  template?: LetterTemplate;
}

const { PAYMENT_PENDING, PAYMENT_FAILED } = OrderStatus.STATUS;

/** What people look for a year later: the receipt, and somebody to ask. */
export function OrderActions({ order, service, productType, template }: OrderActionsProps) {
  const { isBusy, run } = useTask();
  // Bills have tags of their own: there only the stage tells.
  const isUnpaid = order.stage === 'INITIATE' && order.status !== 'SUCCESS';
  const isPaid =
    !isUnpaid && ![PAYMENT_PENDING, PAYMENT_FAILED].some((status) => status === statusTextOf(order));
  return (
    <View style={styles.column}>
      {isPaid && (
        <ActionRow
          icon="receipt"
          title="Download Receipt"
          isLoading={isBusy}
          onPress={() => run(() => getDownloadReceipt(order.orderNo, service))}
        />
      )}
      <InfoButton
        theme="LIGHT"
        listData={[
          {
            btnText: 'Need help with this order?',
            modalData: {
              title: 'Need help with this order?',
              description: order.getHelp ?? 'Write to us. The letter already says which order it is about.',
              btn: { text: 'Email Us', handler: () => writeAboutOrder(order, productType, template) },
            },
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
