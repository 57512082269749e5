import { arrayAt, idAt, objectAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { createStatusPoller, type IsSame } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { shortMoney } from '../../../ui/money/getMoney';
import { billQueries } from '../../cardBill/billQueries';
import { emiQueries } from '../../emi/emiQueries';
import { getOrderDetailsText, summaryOf } from '../../orders/bill/orderSummary';
import { type Order, orderOf } from '../../orders/Order';
import { invalidateOrders } from '../../orders/orderLists';
import { orderStates, stateByStage } from '../../orders/orderStates';
import { invalidatePoints } from '../../rewards/points/summaries';
import type { OrderService } from '../Payment';
import { getStatus, type OrderStatusRecord } from './getStatus';
import type { OrderData } from './orderBody';

export interface OpenOrder extends Pending {
  service: OrderService;
  /** Text that identifies the product and the recipient, as `subjectOf` returns it. */
  subject: string;
  /** Amount that the card pays, in rupees. */
  amount: number;
  /** Price before reward points are deducted, in rupees. Undefined for orders from older versions of the app. */
  price?: number;
}

/** Paths of the fields that say what an order is for, such as the product and the recipient. */
const subjectPaths = [
  'service',
  'itemNo',
  'planId',
  'pinCode',
  'addressId',
  'customerRecipient.mobileNumber',
  'bbps.bill.billerId',
];
const planPaths = ['bbps.bill.planId', 'bbps.bill.planName', 'bbps.bill.price'];

/**
 * Returns a text that identifies what an order is for: the product or bill, and the recipient, address or account. The
 * text doesn't contain the order's amount.
 */
export function subjectOf(order: OrderData): string {
  const account = Object.values(objectAt('bbps.bill.customerParams', order) ?? {}).sort();
  return JSON.stringify([
    ...[...subjectPaths, ...planPaths].map((path) => idAt(path, order) ?? ''),
    ...account,
  ]);
}

/**
 * Removes the recharge plan from a return value of `subjectOf`, because two recharges of one phone number can be
 * duplicates even if their plans differ. Returns undefined if another app version has stored the text in a different
 * format.
 */
function withoutPlan(subject: string): string | undefined {
  const first = subjectPaths.length;
  try {
    const parts = arrayAt('', JSON.parse(subject));
    return parts && JSON.stringify([...parts.slice(0, first), ...parts.slice(first + planPaths.length)]);
  } catch {
    return undefined;
  }
}

/**
 * Returns a function that checks if an earlier order may be a duplicate of `order`: the product, the recipient and the
 * price are the same. The price of a pending bill payment is ignored, because a payment of any amount may pay the bill.
 */
export function isSameAs(order: OrderData): IsSame<OpenOrder> {
  const [subject, price] = [withoutPlan(subjectOf(order)), amountAt('amount', order)];
  return (each, is) =>
    withoutPlan(each.subject) === subject &&
    ((is === 'open' && each.service === 'BILL') || each.price === undefined || each.price === price);
}

const things: Readonly<Partial<Record<OrderService, string>>> = {
  BILL: 'payment',
  VOUCHER: 'gift card',
  STORE: 'subscription',
  FACILITIES: 'home-service plan',
};

/**
 * Returns a short description of an order for messages: "Your gift card of ₹ 2,000". Pass a bill or recharge from the
 * backend as `bill`, so that the description contains the biller or the recipient: "₹ 1,499 for City Power".
 */
export function nameOf(service: OrderService, amount: number, bill?: Order): string {
  if (service !== 'BILL' || !bill) return `Your ${things[service] ?? 'order'} of ${shortMoney(amount)}`;
  return `${shortMoney(amount)} for ${getOrderDetailsText(summaryOf(bill, { billerName: 'your bill' })).first}`;
}

/**
 * Returns what the status of an order means, for example "bought". Failed and refunded payments always mean "not
 * bought".
 */
export const meaningOf = (record: OrderStatusRecord) =>
  record.status === 'FAIL' || record.stage === 'REFUND'
    ? 'not bought'
    : orderStates[stateByStage(record)].means;

/** Returns true if the backend has closed the order without a payment. Later payments are refunded. */
export const isUnpaid = (record: OrderStatusRecord) => stateByStage(record) === 'PAYMENT_FAILED';

const verdicts = { bought: 'made', 'not bought': 'not made', paid: 'paid', open: undefined } as const;

/** Pending store orders, bill payments and recharges, whose result the backend hasn't confirmed yet. */
export const openOrders = createStatusPoller<OpenOrder, OrderStatusRecord>({
  fetchStatus: ({ id, service }) => getStatus(service, id),
  // A pending order doesn't count as failed just because time has passed, because the bank can take long to process the
  // payment.
  outcomeOf: (record) => verdicts[meaningOf(record)],
  name: ({ service, amount, price = amount }, record) =>
    nameOf(service, amountAt('payeeAmount', record) ?? price, orderOf(record)),
  onSettled(record) {
    invalidatePoints();
    refetchQueries([...billQueries, ...emiQueries]);
    invalidateOrders();
    if (meaningOf(record) === 'bought') return 'paid';
    return isUnpaid(record) ? 'not paid' : 'failed. Please check your refund in My Purchases.';
  },
  keptAs: 'pendingOrders',
});
