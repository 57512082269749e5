import { bill } from './bill';
import { card } from './card';
import { cardMandate } from './cardMandate';
import { daysFromNow } from './dates';
import { emi } from './emi';
import type { Person } from './person';
import { type Transaction, transaction } from './transaction';

/** Sample purchase. `days` is the number of days since the purchase. */
type Spent = readonly [days: number, merchant: string, amount: number, category: string];

/**
 * Usual sample purchases, latest first. They add up to the amount of the default bill, and lie inside its billing
 * period.
 */
const usual: readonly Spent[] = [
  [1, 'Blue Lantern Cafe', 250.5, 'Food & Dining'],
  [2, 'Sahyadri Books', 1349, 'Shopping'],
  [4, 'Metro Card Top-up', 500, 'Travel'],
  [7, 'Annapurna Stores', 2876.25, 'Groceries'],
  [10, 'Kaveri Electronics', 7524.75, 'Electronics'],
];

/** Returns the purchases of a test customer. `index` is the test customer's index, as in `cardHolder`. */
export const purchases = (index: number, spent: readonly Spent[]): Transaction[] =>
  spent.map(([days, merchant, amount, category], place) =>
    transaction({
      transactionId: String(412_300_000_001 + 100 * (index - 1) + place),
      transactionDateTime: `${daysFromNow(-days)}T${11 + place}:05:00`,
      merchant,
      amount,
      category,
    }),
  );

/**
 * Returns the details of a test customer with an active card and some purchases. `index` must be different for each
 * test customer.
 */
export const cardHolder = (index: number): Partial<Person> => ({
  mobile: `9876500${String(index).padStart(3, '0')}`,
  customerNo: `c-${99 + index}`,
  cardHolderToken: `ch-${index}`,
  phone: 'PIN',
  cards: [card({ cardToken: `ct-v-${index}`, number: `4111111111114${320 + index}` })],
  offeredLimit: 200000,
  limitUpdates: [{ date: daysFromNow(-210), previousLimit: 100000, newLimit: 150000 }],
  mandates: [
    cardMandate({
      mandate_id: `m-${index}-1`,
      merchant: 'Raga Music',
      amount: 149,
      category: 'Entertainment',
      mandateRenewal: 'Renews in 3 days',
    }),
    cardMandate({ mandate_id: `m-${index}-2`, merchant: 'Cloudbox', amount: 350, category: 'Electronics' }),
    cardMandate({ mandate_id: `m-${index}-3`, merchant: 'Matinee', amount: 499, status: 'cancelled' }),
  ],
  outstanding: 12500.5,
  rewardPoints: 4200,
  bill: bill(),
  earlierBills: [{ tad: 9870 }, { tad: 11235.5 }, { tad: 4310.25 }],
  emis: [emi({ merchantName: 'Sahyadri Books', category: 'SHOPPING', amount: 5200, tenure: 6, posted: 1 })],
  transactions: purchases(index, usual),
});
