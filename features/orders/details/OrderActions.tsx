/*
 * Offers a receipt download for paid orders, and help by email for every order it is given.
 */
import { StyleSheet, View } from 'react-native';
import { useTask } from '../../../core/navigation/useTask';
import type { Order } from '../../../shared/orders/Order';
import type { StoreService } from '../../../shared/orders/StoreService';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { InfoButton } from '../info/InfoButton';
import { isPaid } from '../isPaid';
import { getDownloadReceipt } from './getDownloadReceipt';
import { type LetterTemplate, writeAboutOrder } from './writeAboutOrder';

interface OrderActionsProps {
  order: Order;
  /**
   * The receipt is requested from this service, so it should be the one that the order was loaded
   * from.
   */
  service: StoreService;
  /** Name of the product in the email to customer support, such as "Gift Card". */
  productType: string;
  /**
   * Passed on unchanged to `writeAboutOrder`, also when it is undefined.
   */
  template?: LetterTemplate;
}

export function OrderActions({ order, service, productType, template }: OrderActionsProps) {
  // `run` starts the receipt download, and `isBusy` from the same hook makes its row show that it
  // is loading. The email doesn't go through `run`, so it never changes that row.
  const { isBusy, run } = useTask();
  return (
    <View style={styles.column}>
      {isPaid(order) && (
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
              description: order.getHelp ?? 'Send us an email. We’ll fill in your order details.',
              btn: { text: 'Email Us', handler: () => writeAboutOrder(order, productType, template) },
            },
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
