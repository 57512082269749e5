import { WEEK_MS } from '../../../core/helpers/dates';
import { idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { serverTime } from '../../../core/helpers/serverTime';
import { readAtPress } from '../../../core/requests/readAtPress';
import { onSessionEnd } from '../../../core/session/endSession';
import { getOrderList } from '../../orders/getOrderList';
import type { Order } from '../../orders/Order';
import { orderStates, stateByTagOrStage } from '../../orders/orderStates';
import type { EarlierPayment } from '../../payOnce/mayPay';
import { nameOf, openOrders } from './openOrders';
import { backendService, type OrderData, orderServiceOf } from './orderBody';
import { wasRequestedHere } from './requestTimes';
import { sharesOf } from './sharesOf';

/** Numbers of the orders about which the app has asked and which the customer hasn't repeated yet. */
const askedOrders = new Set<string>();
onSessionEnd(() => askedOrders.clear());

/**
 * Call this function when the customer has repeated earlier orders and the new order is complete. The app then no
 * longer asks about the earlier orders if they are complete, too.
 */
export function forgetAskedOrders(orderNos: Iterable<string>): void {
  for (const orderNo of orderNos) askedOrders.delete(orderNo);
}

/**
 * Returns true if the payment has arrived, but the order isn't complete yet. Also returns true for a completed order if
 * the app has asked about it before, because the customer may have waited for it. Other completed orders don't count,
 * because customers may buy two equal gift cards on purpose.
 */
function countsAsPaid(order: Order): boolean {
  const { means } = orderStates[stateByTagOrStage(order)];
  return means === 'paid' || (means === 'bought' && askedOrders.has(order.orderNo));
}

/** Returns true if an order is pending or paid, is at most a week old, and isn't known on this phone. */
function isPendingElsewhere(order: Order): boolean {
  // An order without a time counts as recent, because comparisons with NaN are always false.
  const { orderNo, createdAt = Number.NaN } = order;
  if (openOrders.has(orderNo) || serverTime() - createdAt > WEEK_MS) return false;
  // If this phone requested the order and the response got lost, the payment page has never opened. The order can't be
  // paid then.
  return (
    countsAsPaid(order) || (stateByTagOrStage(order) === 'PAYMENT_PENDING' && !wasRequestedHere(createdAt))
  );
}

function isSameBill({ billHistoryDetails: bill }: Order, order: OrderData): boolean {
  const numbers = [bill?.mobileNumber, bill?.identifier].filter((number) => number !== undefined);
  const customer = Object.values(objectAt('bbps.bill.customerParams', order) ?? {});
  return bill?.subCategory === order.subCategory && numbers.some((number) => customer.includes(number));
}

/** Returns true if an order from the backend is for the same product and recipient as the new `order`. */
export const isSameProduct = ({ itemNo, recipientName }: Order, order: OrderData): boolean =>
  itemNo === idAt('itemNo', order) && recipientName === stringAt('customerRecipient.name', order);

/**
 * Fetches the pending orders from other phones that `order` may duplicate. Returns only the newest of them, so that the
 * customer is asked only once.
 */
export async function fetchSameOrders(order: OrderData): Promise<EarlierPayment[]> {
  const service = orderServiceOf(order.service);
  const amount = amountAt('amount', order);
  // For bills, `netAmount` also contains the platform fee, which isn't part of `amount`.
  const charged = amountAt('netAmount', order) ?? sharesOf(order).byCard;
  const isSame = service === 'BILL' ? isSameBill : isSameProduct;
  const hasSameAmount = ({ payeeAmount, netAmount }: Order) =>
    payeeAmount === undefined ? netAmount === charged : payeeAmount === amount;

  const listed = await readAtPress(getOrderList(backendService(service)));
  const [newest] = (listed?.rows ?? [])
    .filter((earlier) => isPendingElsewhere(earlier) && isSame(earlier, order))
    // An unconfirmed payment of any amount may pay the bill.
    .filter((earlier) => (service === 'BILL' && !countsAsPaid(earlier)) || hasSameAmount(earlier))
    .sort((a, b) => (b.createdAt ?? 0) - (a.createdAt ?? 0));
  if (!newest) return [];
  askedOrders.add(newest.orderNo);
  return [
    {
      id: newest.orderNo,
      name: nameOf(service, newest.payeeAmount ?? newest.netAmount ?? charged, newest),
      since: newest.createdAt,
      isMade: countsAsPaid(newest),
    },
  ];
}
