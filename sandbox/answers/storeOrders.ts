import { idAt, numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { shortMoney } from '../../ui/money/getMoney';
import { onBankDay } from '../bankDay';
import { on, reply } from '../handlers';
import { isClosed } from '../isClosed';
import { PROVIDER } from '../partnerPage';
import { paise, sumOf } from '../records/bill';
import { billerWith, feeFor, paidBill } from '../records/billers';
import { giftCards, goods, plans } from '../records/catalogue';
import { book } from '../records/ledger';
import { merchants } from '../records/merchants';
import {
  billOrder,
  giftCardOrder,
  goodsOrder,
  type OrderRecord,
  planOrder,
  type Step,
  subscriptionOrder,
} from '../records/order';
import { payingCard } from '../records/payingCard';
import type { Person } from '../records/person';
import { allPeople, perPerson } from '../state';
import { page } from '../webPage';
import { orderRent } from './rentPayments';
import { addressesOf } from './storeAddresses';
import { mayPayInParts, POINT_VALUE, pointsForOrder, savedCards } from './storePayment';

// Simulates the backend endpoints for orders of gift cards, goods and bills. The customer pays on the payment gateway's
// page, which is in `paymentPages.ts`.

/**
 * Statuses that the backend returns for an order, by the order's result. Each status request returns the next status,
 * and the last status is repeated.
 */
const ways = {
  open: [['INITIATE', 'PENDING']],
  /** The customer has paid, but the bank hasn't confirmed the payment yet. */
  waiting: [['INITIATE', 'PENDING']],
  paid: [
    ['INITIATE', 'SUCCESS'],
    ['PURCHASED', 'PENDING'],
    ['PURCHASED', 'SUCCESS'],
  ],
  /** The bank has refused the payment, or the backend has closed an unpaid order. */
  failed: [['INITIATE', 'FAIL']],
  refunded: [
    ['INITIATE', 'SUCCESS'],
    ['REFUND', 'PENDING'],
  ],
  returned: [['REFUND', 'SUCCESS']],
} satisfies Record<string, readonly Step[]>;
export type OrderWay = keyof typeof ways;

interface StoreOrder {
  orderNo: string;
  service: string;
  itemNo?: string;
  itemName: string;
  /** Amount that is charged to the card, in rupees. */
  netAmount: number;
  payeeAmount: number;
  points: number;
  createdAt: number;
  body: Readonly<Record<string, unknown>>;
  way: OrderWay;
  asked: number;
  /** Id of the transaction that charged the card. */
  transactionId?: string;
}

/** Returns the orders that the customer has made since the sandbox was started, latest last. */
export const ordersOf = perPerson((): StoreOrder[] => []);

let lastNumber = 1000;

/** Path of the number of EMIs in the body of a `createOrder` request. */
const TENURE = 'emiInfo.duration.tenure';

const nameOf = (body: object): string => {
  const itemNo = idAt('itemNo', body);
  const item = [...giftCards, ...goods, ...plans, ...merchants].find((each) => each.itemNo === itemNo);
  return item?.name ?? stringAt('bbps.bill.billerName', body) ?? 'Something in the store';
};

/** Returns the reason why the customer can't pay for an order, or undefined if they can pay. */
function refusalFor(person: Person, amount: number, points: number, isByMonth: boolean): string | undefined {
  if (points > person.rewardPoints) return 'You don’t have enough points';
  if (isByMonth && !mayPayInParts(person)) return 'You can’t buy this on EMI. Please pay the full amount.';
  return payingCard(person, { amount, where: 'online' }).refusal;
}

on<Record<string, unknown>>('createOrder', 'POST', (call) => {
  const { person, body, headers } = call;
  if (body.service === 'RENT') return orderRent(call);
  const payeeAmount = amountAt('amount', body);
  if (!payeeAmount || !stringAt('service', body)) return reply(422);
  const points = numberAt('payWithRewardPoints', body) ?? 0;
  const total = sumOf(payeeAmount, feeFor(idAt('bbps.bill.billerId', body)));
  const netAmount = Math.max(0, paise(total) - paise(points * POINT_VALUE)) / 100;
  const message = refusalFor(person, netAmount, points, numberAt(TENURE, body) !== undefined);
  if (message) return { status: false, message };

  lastNumber += 1;
  const order: StoreOrder = {
    orderNo: `ORD-${lastNumber}`,
    service: stringAt('service', body) ?? '',
    itemNo: idAt('itemNo', body),
    itemName: nameOf(body),
    netAmount,
    payeeAmount,
    points,
    createdAt: Date.now(),
    body,
    way: 'open',
    asked: 0,
  };
  ordersOf(person).push(order);
  const created = { status: true, orderNo: order.orderNo };
  if (netAmount === 0) {
    settleOrder(order.orderNo, 'paid');
    return { ...created, key: 'zero_payment', url: '' };
  }
  const url = `http://${headers.get('host') ?? 'localhost:8081'}/sandbox/gateway/${order.orderNo}`;
  // For bills, the app receives the payment gateway's first page as Base64 HTML instead of a URL.
  if (order.service === 'BILL') {
    const html = page({
      partner: PROVIDER,
      title: shortMoney(netAmount),
      text: order.itemName,
      choices: [
        ['Continue', url],
        ['Cancel', `${url}?end=cancel`],
      ],
    });
    return { ...created, key: 'base64', gateway: 'arborpay', url: Buffer.from(html).toString('base64') };
  }
  return { ...created, key: 'redirect', gateway: 'arborpay', url };
});

export const findOrder = (orderNo: string) =>
  allPeople()
    .map((person) => ({ person, order: ordersOf(person).find((each) => each.orderNo === orderNo) }))
    .find(({ order }) => order);

const wayOf = ({ way, createdAt }: StoreOrder): OrderWay =>
  way === 'open' && isClosed(createdAt) ? 'failed' : way;

/** Returns the category that the statement shows for an order. */
function categoryOf({ service, body }: StoreOrder): string {
  if (service !== 'BILL') return stringAt('planId', body) ? 'Media' : 'Shopping';
  const biller = billerWith(stringAt('bbps.bill.billerId', body));
  return biller?.subCategory === 'EDUCATION' ? 'Education' : 'Bills and Utilities';
}

/** Returns true if the checkout shows how many points the order earns. */
const promisesPoints = ({ itemNo }: StoreOrder) =>
  [...giftCards, ...goods].some((each) => each.itemNo === itemNo);

/**
 * Sets the result of an order that is still open. `paidFrom` is "bank" for payments with a UPI app, which don't charge
 * the card.
 */
export function settleOrder(orderNo: string, way: OrderWay, paidFrom: 'card' | 'bank' = 'card'): void {
  const { person, order } = findOrder(orderNo) ?? {};
  if (!person || !order) return;
  const before = wayOf(order);
  // If the customer pays with a UPI app after the order has failed, the bank account gets a refund.
  if (before === 'failed' && paidFrom === 'bank') order.way = 'returned';
  if (before !== 'open' && before !== 'waiting') return;
  const isPaid = way === 'paid' || way === 'refunded';
  const { card } = payingCard(person, { amount: order.netAmount, where: 'online' });
  // The payment fails if the card was locked after the order was created.
  order.way = isPaid && paidFrom === 'card' && !card ? 'failed' : way;
  order.asked = 0;
  if (!isPaid || order.way === 'failed') return;
  if (order.body.saveCard) savedCards(person).push(`tn-${orderNo}`);
  const points = pointsForOrder(order.netAmount, order.itemNo);
  const { transactionId } = book(person, {
    merchant: order.itemName,
    // The points history has a row for each transaction of the card. Points for other payments need their own row.
    ...(paidFrom === 'card'
      ? { amount: order.netAmount, points }
      : { amount: 0, bonusPoints: promisesPoints(order) ? points : 0 }),
    network: card?.network,
    category: categoryOf(order),
    pointsSpent: order.points,
    instalments: numberAt(TENURE, order.body),
  });
  order.transactionId = transactionId;
}

/**
 * On each simulated working day, pending payments are confirmed, and orders that couldn't be delivered are refunded.
 */
onBankDay((person) => {
  for (const order of ordersOf(person)) {
    if (order.way === 'waiting') settleOrder(order.orderNo, 'paid');
    if (order.way !== 'refunded') continue;
    order.way = 'returned';
    book(person, {
      type: 'credit',
      merchant: order.itemName,
      amount: order.netAmount,
      originalTxnId: order.transactionId,
      pointsSpent: order.points,
    });
  }
});

/** Returns an order with its current status, in the format of the order history. */
export function bookedOrder(person: Person, ordered: StoreOrder): OrderRecord {
  const { way: _way, asked, body, points: _, transactionId: _id, service, ...order } = ordered;
  const steps = ways[wayOf(ordered)];
  const step = steps[Math.min(asked, steps.length - 1)];
  const bought = { ...order, itemNo: order.itemNo ?? '', step };
  if (service === 'PHYSICAL_GOODS') {
    const address = addressesOf(person).find(({ shippingAddress }) => shippingAddress);
    return goodsOrder(bought, ['pending'], address);
  }
  if (service === 'FACILITIES') return planOrder(bought);
  if (service === 'BILL') {
    const bill = objectAt('bbps.bill', body) ?? {};
    const params = Object.entries(objectAt('customerParams', bill) ?? {});
    const inputs = Object.fromEntries(params.map(([name, value]) => [name, String(value)]));
    const kept = paidBill(stringAt('billerId', bill) ?? '', inputs, stringAt('rechargeUserName', bill));
    return billOrder(bought, kept);
  }
  if (stringAt('planId', body)) return { ...subscriptionOrder(bought), itemName: order.itemName };
  return giftCardOrder(bought, stringAt('customerRecipient.name', body));
}
