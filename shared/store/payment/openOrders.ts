import { idAt, recordAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { createPending, type Earlier, type Pending } from '../../../core/requests/createPending';
import { renew } from '../../../core/requests/renew';
import { getMoney } from '../../../ui/money/getMoney';
import { emiReadings } from '../../emi/emiReadings';
import { getOrderDetailsText, summaryOf } from '../../orders/bill/billSummary';
import { orderOf } from '../../orders/Order';
import { markOrdersOld } from '../../orders/orderLists';
import { orderStates, stateByStage } from '../../orders/orderStates';
import { billReadings } from '../../repayment/billReadings';
import { markPointsOld } from '../../rewards/points/summaries';
import type { OrderService } from '../Payment';
import { getStatus, type OrderStatusRecord } from './getStatus';
import type { OrderData } from './orderBody';

export interface OpenOrder extends Pending {
  service: OrderService;
  /** Of `subjectOf`. */
  subject: string;
  /** What is left for the card, in rupees. */
  amount: number;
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
  'bbps.bill.planId',
  'bbps.bill.planName',
  'bbps.bill.price',
];

/** The same for two orders of the same thing for the same person, home or account, whatever they cost. */
export function subjectOf(order: OrderData): string {
  const account = Object.values(recordAt('bbps.bill.customerParams', order) ?? {}).sort();
  return JSON.stringify([...subjectPaths.map((path) => idAt(path, order) ?? ''), ...account]);
}

const things: Readonly<Partial<Record<OrderService, string>>> = {
  VOUCHER: 'gift card',
  STORE: 'subscription',
  FACILITIES: 'home-service plan',
};

/** "Your gift card of ₹ 2,000" */
export const nameOf = (service: OrderService, amount: number): string =>
  `Your ${things[service] ?? 'order'} of ${getMoney(amount, Number.isInteger(amount))}`;

/** A failure is one at whatever stage, and money that goes back has bought nothing, however the company calls it. */
const meaningOf = (record: OrderStatusRecord) =>
  record.status === 'FAIL' || record.stage === 'REFUND'
    ? 'not bought'
    : orderStates[stateByStage(record)].means;

/** The company has closed it: whatever arrives for it now goes back. */
export const isUnpaid = (record: OrderStatusRecord) => stateByStage(record) === 'PAYMENT_FAILED';

function nameIn(record: OrderStatusRecord, { service, amount }: OpenOrder): string {
  const order = service === 'BILL' ? orderOf(record) : undefined;
  return order
    ? `Your payment for ${getOrderDetailsText(summaryOf(order)).first}`
    : nameOf(service, amountAt('payeeAmount', record) ?? amount);
}

/** For who wanted to buy the same again: what they see next is the earlier one. */
export const paidAlready = (record: OrderStatusRecord, order: OpenOrder): string =>
  `${nameIn(record, order)}: paid already. Nothing more was charged.`;

/** "Your gift card of ₹ 2,000: paid" */
function wordsFor(record: OrderStatusRecord, order: OpenOrder): string {
  const name = nameIn(record, order);
  if (meaningOf(record) === 'bought') return `${name}: paid`;
  return isUnpaid(record) ? `${name}: not paid` : `${name}: failed. Your money is on its way back.`;
}

/** Orders of the store, bills and recharges of which the company hasn't said yet how they end. */
export const openOrders = createPending<OpenOrder, OrderStatusRecord>({
  ask: ({ id, service }) => getStatus(service, id),
  // Only its word counts: what a bank takes its time for looks like what nobody has paid.
  judge(record) {
    const means = meaningOf(record);
    if (means === 'bought') return 'made';
    return means === 'not bought' ? 'not made' : undefined;
  },
  end(record, order) {
    markPointsOld();
    renew([...billReadings, ...emiReadings]);
    markOrdersOld();
    return wordsFor(record, order);
  },
  keptAs: 'pendingOrders',
});

/** For `usePayOnce`. Money that has arrived has paid the order, also while that is still being placed. */
export async function checkOrders(
  isSame: (order: OpenOrder) => boolean,
): Promise<Earlier<OpenOrder, OrderStatusRecord> | undefined> {
  const earlier = await openOrders.check(isSame);
  if (earlier?.is !== 'open' || !earlier.state) return earlier;
  const { item, state } = earlier;
  return meaningOf(state) === 'paid' ? { is: 'made', item, state } : earlier;
}
