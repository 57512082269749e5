/*
 * Builds the order histories of a few sample customers from small recipes. Each recipe is a `Make`
 * function that already knows its item or biller. `history` supplies the order number, the time
 * and a default amount, calls the recipes in turn, and starts again from the first when the list
 * is used up. The recipes then pass this data to the order builders, some with a price of their
 * own. Customers who aren't named in `earlierOrders` get an empty list.
 */
import { paidBill } from '../records/billers';
import { goods, plans } from '../records/catalogue';
import { YEARLY_PRICE } from '../records/merchants';
import {
  billOrder,
  DAY,
  giftCardOrder,
  goodsOrder,
  type OrderRecord,
  planOrder,
  type Step,
  subscriptionOrder,
} from '../records/order';
import type { Person } from '../records/person';
import { perPerson } from '../state';
import { addressesOf } from './storeAddresses';

// Sample orders that customers made before the sandbox was started.

type Make = (bought: Parameters<typeof giftCardOrder>[0], person: Person) => OrderRecord;

const giftCard =
  (itemNo: string, { step, to, tags }: { step?: Step; to?: string; tags?: string } = {}): Make =>
  (bought) => {
    const order = giftCardOrder({ ...bought, itemNo, step }, to);
    // Orders without a voucher skip these changes and only get the tag. The expiry date is set to
    // five days ago, so that it agrees with the tag "Expired".
    if (order.voucher && tags === 'Expired') order.voucher.expiryDate = Date.now() - 5 * DAY;
    if (order.voucher && tags === 'Redeemed') order.voucher.isRedeemed = true;
    // Without `tags`, the order keeps those that `giftCardOrder` has given it.
    return { ...order, tags: tags ?? order.tags };
  };
/**
 * An item that isn't in the catalogue costs 0 instead of causing an error.
 */
const priceOf = (itemNo: string) => goods.find((each) => each.itemNo === itemNo)?.sellingPrice ?? 0;
/**
 * `netAmount` comes after `...bought`, so the catalogue price replaces the amount from `history`.
 * The order goes to the person's first address.
 */
const thing =
  (itemNo: string, ...shipment: string[]): Make =>
  (bought, person) =>
    goodsOrder({ ...bought, itemNo, netAmount: priceOf(itemNo) }, shipment, addressesOf(person)[0]);
const plan =
  (itemNo: string, tags: string): Make =>
  (bought) =>
    planOrder(
      { ...bought, itemNo, netAmount: plans.find((each) => each.itemNo === itemNo)?.price ?? 0 },
      tags,
    );
const subscription: Make = (bought) => subscriptionOrder({ ...bought, netAmount: YEARLY_PRICE });
const bill =
  (billerId: string, params: Record<string, string>, step?: Step): Make =>
  (bought, { firstName, lastName }) => {
    // Billers of mobile recharges don't return the customer's name.
    const name = 'Mobile Number' in params ? undefined : `${firstName} ${lastName}`;
    return billOrder({ ...bought, step }, paidBill(billerId, params, name));
  };

const electricity = bill('bl-city', { 'Consumer Number': '123456789012' });
/**
 * A recipe and not an order, so its two places in `ofEveryKind` produce separate orders.
 */
const recharge = bill('bl-jio', { 'Mobile Number': '9876543210' });

/**
 * The position decides the age: the first recipe makes the newest order. The third order, here a
 * gift card, is the one for which `history` sets the amount 1500.
 */
const ofEveryKind: Make[] = [
  thing('202', 'pending', 'processing'),
  electricity,
  giftCard('101'),
  giftCard('102', { to: 'Ravi' }),
  recharge,
  thing('201', 'pending', 'processing'),
  giftCard('103', { step: ['REFUND', 'SUCCESS'] }),
  giftCard('101', { tags: 'Redeemed' }),
  bill('bl-lake', { 'consumer number': 'LW-44' }, ['INITIATE', 'FAIL']),
  subscription,
  giftCard('106', { tags: 'Expired' }),
  thing('203', 'pending', 'canceled'),
  giftCard('104'),
  recharge,
  giftCard('102', { step: ['INITIATE', 'FAIL'] }),
];

const billsOfEveryKind: Make[] = [
  bill('bl-hill', { 'Consumer Number': '210987654321' }),
  bill('bl-coast', { 'Mobile Number': '9000000001' }),
  bill('bl-toll', { 'Vehicle Number': 'MH12AB1234' }),
  bill('bl-roof', { 'Card Number': '12345678901' }),
  bill('bl-gas', { 'Customer ID': 'GAS-7712' }),
];

/**
 * Returns `count` sample orders, newest first. The functions in `makes` create them in turn. The newest order is more
 * than a day old, because its second delivery status is from the day after the purchase.
 */
const history = (person: Person, makes: readonly Make[], count: number, daysBetween: number): OrderRecord[] =>
  Array.from({ length: count }, (_, index) =>
    makes[index % makes.length](
      {
        orderNo: `ORD-${String(999 - index).padStart(4, '0')}`,
        itemNo: '',
        createdAt: Date.now() - Math.round((index + 0.7) * daysBetween * DAY),
        netAmount: index === 2 ? 1500 : 239 + ((index * 377) % 5000),
      },
      person,
    ),
  );

export const earlierOrders = perPerson((person): OrderRecord[] => {
  // The two lists hold 20 recipes, so 30 orders show every kind once and the first ten twice.
  if (person.name === 'asha') return history(person, [...ofEveryKind, ...billsOfEveryKind], 30, 8);
  // The newest order is 0.7 × 1.5 = 1.05 days old, just over the one day that `history` needs. A
  // gap under about 1.43 days would break that rule. The order numbers run from ORD-0999 down to
  // ORD-0700.
  if (person.name === 'sudha') return history(person, ofEveryKind, 300, 1.5);
  // With 380 days between them, the plans were bought 266 and 646 days ago, so the active one is
  // less than a year old and the expired one more.
  if (person.name === 'tara') return history(person, [plan('301', 'Active'), plan('302', 'Expired')], 2, 380);
  return [];
});
