/*
 * Lays out a bill order in boxes for its status, its summary and its details, followed by the
 * receipt and help buttons. `OrderPage` loads the order from the `BILL` service and calls the
 * function below once there is an order to show. Details without a value disappear, so a recharge
 * without a membership simply has no "Membership No." row.
 */
import { View } from 'react-native';
import { summaryOf } from '../../../shared/orders/bill/orderSummary';
import { RechargeOrderInfo } from '../../../shared/orders/bill/RechargeOrderInfo';
import { RechargeTransactionStatus } from '../../../shared/orders/bill/RechargeTransactionStatus';
import { StoreCard } from '../../../shared/store/StoreCard';
import { DetailInfoRow } from './DetailInfoRow';
import { OrderActions } from './OrderActions';
import { OrderPage, type OrderPageProps } from './OrderPage';
import { purchasedAt } from './writeAboutOrder';

/** Page of a paid bill or recharge, with its status, receipt and transaction ids. */
export const TransactionDetailRecharge = (page: OrderPageProps) => (
  <OrderPage {...page} title="Order Details" service="BILL" pageName="TransactionDetailRechargePrePaid">
    {(order) => {
      // Derived once, so that the info box and the rows below show the same biller and number.
      const summary = summaryOf(order);
      // The "Number" row uses `identifier` only if `mobileNumber` is null or undefined. Only the
      // three ids at the end can be copied.
      return (
        <>
          <StoreCard>
            <RechargeTransactionStatus order={order} />
          </StoreCard>
          <StoreCard>
            <RechargeOrderInfo summary={summary} />
          </StoreCard>
          <StoreCard>
            <View style={{ alignSelf: 'stretch' }}>
              <DetailInfoRow leftText="Biller" rightText={summary.billerName} />
              <DetailInfoRow leftText="Name" rightText={summary.name} />
              <DetailInfoRow leftText="Number" rightText={summary.mobileNumber ?? summary.identifier} />
              <DetailInfoRow leftText="Date" rightText={purchasedAt(order)} />
              <DetailInfoRow leftText="Order ID" rightText={order.orderNo} copyEnabled />
              <DetailInfoRow leftText="Transaction ID" rightText={order.vendorTransactionId} copyEnabled />
              <DetailInfoRow
                leftText="Membership No."
                rightText={order.membership?.membershipNumber}
                copyEnabled
              />
            </View>
          </StoreCard>
          <OrderActions order={order} service="BILL" productType="Bill payment" />
        </>
      );
    }}
  </OrderPage>
);
