import { bill } from './records/bill';
import { card } from './records/card';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { person } from './records/person';
import { type Transaction, transaction } from './records/transaction';
import { under } from './under';

const bought = (id: number, days: number, details: Partial<Transaction>) =>
  transaction({
    transactionId: `4123000240${String(id).padStart(2, '0')}`,
    transactionDateTime: `${daysFromNow(-days)}T${10 + (id % 10)}:25:00`,
    ...details,
  });

/** One of each kind. */
const everyKind = (): Transaction[] => [
  bought(1, 0, {
    merchant: 'Malabar Furniture House',
    category: 'SHOPPING',
    amount: 18999,
    bonusPoints: 500,
    city: 'Kochi',
  }),
  bought(2, 0, { merchant: 'Nilgiri Cycles', category: 'SHOPPING', amount: 5400, state: 'Pending' }),
  bought(3, 1, {
    merchant: 'Harbour Books, Boston',
    category: 'SHOPPING',
    amount: 2135.4,
    forex: true,
    abroad: { currency: '$', amount: 25 },
    city: 'Boston',
    country: 'US',
  }),
  bought(4, 2, {
    merchant: 'Lotus Garden Hotel',
    category: 'TRAVEL',
    amount: 6240,
    forex: true,
    dcc: true,
    abroad: { currency: 'S$', amount: 98.5 },
    city: '',
    country: 'SG',
  }),
  bought(5, 2, {
    merchant: 'Raga Music',
    category: 'ELECTRONICS',
    amount: 349,
    network: 'RUPAY',
    spender: { firstName: 'Tanvi', realId: 'ch-tanvi' },
  }),
  bought(6, 3, {
    merchant: 'Kaveri Electronics',
    category: 'ELECTRONICS',
    amount: 1500,
    type: 'credit',
    eligibleForRedemption: false,
    refund: 'R-77',
    originalTxnId: '412300024007',
  }),
  bought(7, 9, { merchant: 'Kaveri Electronics', category: 'ELECTRONICS', amount: 7524.75 }),
  bought(8, 10, {
    merchant: 'Blue Lantern Cafe',
    amount: 123.45,
    redeemed: true,
    eligibleForRedemption: false,
  }),
  bought(9, 11, {
    merchant: 'Refund to your bank account',
    category: 'BILL',
    amount: 820,
    type: 'credit',
    eligibleForRedemption: false,
    refund: 'R-61',
    itc: 'TWLT.000.550.000.DR',
  }),
  bought(10, 14, {
    merchant: 'Sri Venkateswara Swamy Vegetables, Fruits and General Provisions Wholesale and Retail Stores',
    category: 'GROCERIES',
    amount: 123456.5,
  }),
];

/** Who has much to look up in what was spent. */
export const transactionPeople = under('Purchases', () => [
  person({
    ...cardHolder(240),
    name: 'sudha',
    about: 'card holder with a purchase of every kind, disputes and declined payments',
    firstName: 'Sudha',
    lastName: 'Ramanathan',
    email: 'sudha.ramanathan@example.com',
    pan: 'ABCPR2400S',
    cards: [
      card({ cardToken: 'ct-v-240', number: '4111111111112400' }),
      card({ cardToken: 'ct-r-240', network: 'RUPAY', number: '6521111111112401', cvv: '240' }),
    ],
    creditLimit: 300000,
    outstanding: 41250.75,
    rewardPoints: 25000,
    transactions: everyKind(),
  }),
  person({
    ...cardHolder(241),
    name: 'manju',
    about: 'card holder whose card was moved here from another bank',
    firstName: 'Manju',
    lastName: 'Hegde',
    email: 'manju.hegde@example.com',
    pan: 'ABCPH2410M',
    bill: bill({ tad: 8400, mad: 420 }),
    outstanding: 9650,
  }),
]);
