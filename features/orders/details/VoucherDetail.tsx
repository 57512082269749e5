/*
 * Shows a gift card order as a ticket, with the payment details, the redemption steps and the help
 * buttons below it. `OrderPage` loads the order, and the state derived from its tag decides what
 * the ticket's lower half contains and whether the page asks about redemption. After the customer
 * answers that question, the order lists are invalidated and the order is fetched again, so that
 * neither keeps the old answer.
 */
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '../../../core/helpers/money';
import type { Order } from '../../../shared/orders/Order';
import { invalidateOrders } from '../../../shared/orders/orderLists';
import { orderStates, stateByTag } from '../../../shared/orders/orderStates';
import { InfoBottom } from '../../../shared/store/giftCards/InfoBottom';
import { StoreCard } from '../../../shared/store/StoreCard';
import { Tag } from '../../../ui/Tag';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { GiftedLower } from '../giftCard/GiftedLower';
import { RedeemContainer } from '../giftCard/RedeemContainer';
import { SuccessLower } from '../giftCard/SuccessLower';
import { SuccessUpper } from '../giftCard/SuccessUpper';
import { getVoucherStyle } from '../giftCard/ticketHeights';
import { VoucherOuter } from '../giftCard/VoucherOuter';
import { worthOf } from '../giftCard/worthOf';
import { OrderActions } from './OrderActions';
import { OrderPage, type OrderPageProps } from './OrderPage';
import { orderDetails } from './orderDetails';
import { PaymentDetailsList } from './PaymentDetailsList';
import { purchasedAt } from './writeAboutOrder';

/** Page of an ordered gift card, with its code and the steps to redeem it. */
export function VoucherDetail({ orderNo, onBack }: OrderPageProps) {
  // Runs when `RedeemContainer` reports that it is done. A failed refetch is swallowed here,
  // because nothing waits for this promise.
  const reload = () => {
    invalidateOrders();
    // Must name the same order number and service as the `OrderPage` below, because the refetch is
    // meant for the order on this page.
    orderDetails({ orderNo, service: 'STORE' })
      .refetch()
      .catch(() => {});
  };
  // Some parts appear only for certain orders. If a gift card is worth 1000 and 800 was charged,
  // "Amount Paid" shows 800, but if 1000 was charged, the row is missing. Bonus points of 0 also
  // give no row, because the check is for truthiness. The ticket's style depends on whether the
  // order was cancelled.
  return (
    <OrderPage
      orderNo={orderNo}
      onBack={onBack}
      title="Your Gift Card"
      service="STORE"
      pageName="VoucherOrderDetails"
    >
      {(order) => (
        <>
          <VoucherOuter
            {...getVoucherStyle(order, stateByTag(order) !== 'CANCELLED')}
            circleColor={THEME.bg_primary_background}
            upperComponent={<SuccessUpper voucher={order} />}
            lowerComponent={<Lower order={order} />}
          />
          {mayBeRedeemed(order) && <RedeemContainer productDetails={order} onRedeemComplete={reload} />}
          <StoreCard>
            <PaymentDetailsList
              data={[
                { title: 'Order ID', value: orderNo },
                { title: 'Purchased on', value: purchasedAt(order) },
                { title: 'Amount Paid', value: paidBesidePoints(order), valueType: 'money' },
                {
                  title: 'Bonus Rewards Earned',
                  value: order.bonusPoints ? `${numberWithCommas(order.bonusPoints)} points` : undefined,
                },
              ]}
            />
            <InfoBottom
              width="100%"
              data={[
                { header: 'Steps To Redeem', description: order.howToRedeem },
                { header: 'Terms & Conditions', description: order.description },
              ]}
            />
          </StoreCard>
          <OrderActions order={order} service="STORE" productType="Gift Card" />
        </>
      )}
    </OrderPage>
  );
}

/**
 * Returns true if the customer can redeem the gift card. Returns false if the code hasn't arrived yet, or if the
 * customer has sent the gift card to someone else.
 */
const mayBeRedeemed = (order: Order): boolean =>
  Boolean(order.voucher?.redemptionCode || order.voucher?.redemptionPin) && stateByTag(order) !== 'GIFTED';

/**
 * Returns the amount that was charged to the card if the customer paid the rest with reward points. Returns undefined
 * if no points were used.
 */
const paidBesidePoints = (order: Order): number | undefined =>
  order.voucher && order.netAmount !== worthOf(order) ? order.netAmount : undefined;

function Lower({ order }: { order: Order }) {
  const state = stateByTag(order);
  // Has to come before the check for a voucher. A gifted order that still has its voucher would
  // otherwise get the lower half meant for the customer's own gift card.
  if (state === 'GIFTED') return <GiftedLower voucher={order} />;
  // A cancelled order is excluded even if it has a voucher, so the customer reads what happens to
  // the money instead.
  if (order.voucher && state !== 'CANCELLED') return <SuccessLower voucher={order} />;
  // Reached if the order was cancelled or has no voucher yet. The tag and the paragraphs come from
  // the shared table of order states. Each paragraph is its own React key, so a state mustn't
  // contain the same paragraph twice.
  const { tag, tone, store } = orderStates[state];
  return (
    <View style={styles.state}>
      {tag && <Tag text={tag} tone={tone} />}
      {store.paragraphs.map((line) => (
        <VynText key={line} color={THEME.text_body_main}>
          {line}
        </VynText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ state: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm } });
