/*
 * Runs `isSameAs` on stored orders in a table of cases, each checked once as a pending order and
 * once as a paid one, since the price rule differs between the two.
 */
import { isSameAs, type OpenOrder } from './openOrders';
import type { OrderData } from './orderBody';

const giftCard = { service: 'VOUCHER', itemNo: '101', amount: 2000 };
const recharge = (planName: string, price: number) => ({
  service: 'BILL',
  amount: price,
  bbps: { bill: { billerId: 'bl-jio', planName, price, customerParams: { 'Mobile Number': '9876543210' } } },
});
const GIFT_CARD = '["VOUCHER","101","","","","","","","",""]';
/**
 * The plan fields at indexes 7 to 9 are cut out before comparing, so "p-7" matches a recharge
 * without a `planId`, and "Monthly" matches "Data".
 */
const ACCOUNT = '["BILL","","","","","","bl-jio","p-7","Monthly","299","9876543210"]';

test.each<[string, OrderData, subject: string, price: number | undefined, open: boolean, made: boolean]>([
  ['a gift card that was partly paid with points', giftCard, GIFT_CARD, 2000, true, true],
  ['a gift card with a different value', giftCard, GIFT_CARD, 500, false, false],
  ['an earlier order that was stored without a price', giftCard, GIFT_CARD, undefined, true, true],
  [
    'an earlier order that another app version stored in a different format',
    giftCard,
    'VOUCHER 101',
    2000,
    false,
    false,
  ],
  ['a recharge', recharge('Monthly', 299), ACCOUNT, 299, true, true],
  ['a different plan for the same phone number', recharge('Data', 19), ACCOUNT, 299, true, false],
])(
  '`isSameAs` checks if an earlier order may be a duplicate of a new order: %s',
  (_, order, subject, price, open, made) => {
    const service = subject === ACCOUNT ? 'BILL' : 'VOUCHER';
    // `amount` differs from the price of 2000 because points paid the other 200. The match must
    // rest on `price`, or the first case would fail.
    const earlier: OpenOrder = { id: 'ORD-1', since: 0, service, subject, amount: 1800, price };
    const isSame = isSameAs(order);
    expect([isSame(earlier, 'open'), isSame(earlier, 'made')]).toEqual([open, made]);
  },
);
