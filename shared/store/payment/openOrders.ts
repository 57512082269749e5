import { arrayAt, idAt, objectAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { createStatusPoller, type IsSame } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { shortMoney } from '../../../ui/money/getMoney';
import { billQueries } from '../../cardBill/billQueries';
import { emiQueries } from '../../emi/emiQueries';
import { getOrderDetailsText, summaryOf } from '../../orders/bill/billSummary';
import { orderOf } from '../../orders/Order';
import { invalidateOrders } from '../../orders/orderLists';
import { orderStates, stateByStage } from '../../orders/orderStates';
import { invalidatePoints } from '../../rewards/points/summaries';
import type { OrderService } from '../Payment';
import { getStatus, type OrderStatusRecord } from './getStatus';
import type { OrderData } from './orderBody';

export interface OpenOrder extends Pending {
  service: OrderService;
  /** Of `subjectOf`. */
  subject: string;
  /** What is left for the card, in rupees. */
  amount: number;
  /** Before points take a part of it. Phones have kept orders without it. */
  price?: number;
}

/** Where an order says what is bought, and for whom. */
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

/** The same for two orders of the same thing for the same person, home or account, whatever they cost. */
export function subjectOf(order: OrderData): string {
  const account = Object.values(objectAt('bbps.bill.customerParams', order) ?? {}).sort();
  return JSON.stringify([
    ...[...subjectPaths, ...planPaths].map((path) => idAt(path, order) ?? ''),
    ...account,
  ]);
}

/**
 * Any open payment for a number could be for the plan that is bought now. Undefined for what another version of the app has
 * kept in another way.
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
 * Whether an earlier order was for the same as this one. Another value makes another gift card, but any open payment for
 * an account could pay its bill.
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

/** "Your gift card of ₹ 2,000" */
export const nameOf = (service: OrderService, amount: number): string =>
  `Your ${things[service] ?? 'order'} of ${shortMoney(amount)}`;

/** A failure is one at whatever stage, and money that goes back has bought nothing, however the backend calls it. */
const meaningOf = (record: OrderStatusRecord) =>
  record.status === 'FAIL' || record.stage === 'REFUND'
    ? 'not bought'
    : orderStates[stateByStage(record)].means;

/** The backend has closed it: whatever arrives for it now goes back. */
export const isUnpaid = (record: OrderStatusRecord) => stateByStage(record) === 'PAYMENT_FAILED';

const verdicts = { bought: 'made', 'not bought': 'not made', paid: 'paid', open: undefined } as const;

/** Orders of the store, bills and recharges of which the backend hasn't said yet how they end. */
export const openOrders = createStatusPoller<OpenOrder, OrderStatusRecord>({
  fetchStatus: ({ id, service }) => getStatus(service, id),
  // Only its word counts: what a bank takes its time for looks like what nobody has paid.
  outcomeOf: (record) => verdicts[meaningOf(record)],
  name({ service, amount, price = amount }, record) {
    const paid = amountAt('payeeAmount', record) ?? price;
    const bill = service === 'BILL' ? orderOf(record) : undefined;
    if (!bill) return nameOf(service, paid);
    return `${shortMoney(paid)} for ${getOrderDetailsText(summaryOf(bill, { billerName: 'your bill' })).first}`;
  },
  onSettled(record) {
    invalidatePoints();
    refetchQueries([...billQueries, ...emiQueries]);
    invalidateOrders();
    if (meaningOf(record) === 'bought') return 'paid';
    return isUnpaid(record) ? 'not paid' : 'failed. Your refund is on its way.';
  },
  keptAs: 'pendingOrders',
});
