/*
 * Builds the test customers for transaction lists: Sudha with a long, varied history, and Manju,
 * who replaces only the name, contact data and PAN of her `cardHolder`. Sudha's transactions come
 * from three sources that `latestFirst` merges: hand-written cases, a year of cafe visits, and a
 * disputed flight. Dates are counted back from the current day, so they move along with the clock.
 * Links between records are plain text ids, which must match exactly.
 */
import { bill } from './records/bill';
import { card } from './records/card';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { familyMember } from './records/familyMember';
import { person } from './records/person';
import { latestFirst, type Transaction, transaction } from './records/transaction';
import { under } from './under';

/**
 * The number `id` sets both the transaction id and the hour: `bought(7, 9, …)` gives
 * "412300024007", nine days ago at 17:25. Numbers must be unique and have at most two digits, to
 * keep ids at 12 digits like those of the cafe visits. Those begin with "41220" instead of
 * "41230", so the two series can't collide. `details` comes last and can replace any of these
 * values.
 */
const bought = (id: number, days: number, details: Partial<Transaction>) =>
  transaction({
    transactionId: `4123000240${String(id).padStart(2, '0')}`,
    transactionDateTime: `${daysFromNow(-days)}T${10 + (id % 10)}:25:00`,
    ...details,
  });

/**
 * Used both as the `spender` of purchases and for the entry in Sudha's `family`, so that the name
 * and `realId` are the same in both places.
 */
const tanvi = { firstName: 'Tanvi', realId: 'ch-tanvi' };

/**
 * Most entries differ from an ordinary purchase in one respect, such as a pending state, a foreign
 * currency or redeemed points. Number 6 is a refund of 1,500 for number 7, a purchase of 7,524.75,
 * so it covers only a part. Its `originalTxnId` spells out the id that `bought` makes for 7, so
 * renumbering that purchase breaks the link.
 */
const everyKind = (): Transaction[] => [
  bought(1, 0, {
    merchant: 'Malabar Furniture House',
    category: 'Shopping',
    amount: 18999,
    bonusPoints: 500,
    city: 'Kochi',
  }),
  bought(2, 0, { merchant: 'Nilgiri Cycles', category: 'Shopping', amount: 5400, state: 'Pending' }),
  bought(3, 1, {
    merchant: 'Harbour Books, Boston',
    category: 'Shopping',
    amount: 2135.4,
    forex: true,
    abroad: { currency: '$', amount: 25 },
    city: 'Boston',
    country: 'US',
  }),
  bought(4, 2, {
    merchant: 'Lotus Garden Hotel',
    category: 'Travel',
    amount: 6240,
    forex: true,
    dcc: true,
    abroad: { currency: 'S$', amount: 98.5 },
    city: '',
    country: 'SG',
  }),
  bought(5, 2, {
    merchant: 'Raga Music',
    category: 'Electronics',
    amount: 349,
    network: 'RUPAY',
    spender: tanvi,
  }),
  bought(6, 3, {
    merchant: 'Kaveri Electronics',
    category: 'Electronics',
    amount: 1500,
    type: 'credit',
    eligibleForRedemption: false,
    refund: 'R-77',
    originalTxnId: '412300024007',
  }),
  bought(7, 9, { merchant: 'Kaveri Electronics', category: 'Electronics', amount: 7524.75 }),
  bought(8, 10, {
    merchant: 'Blue Lantern Cafe',
    amount: 123.45,
    redeemed: true,
    eligibleForRedemption: false,
  }),
  bought(9, 11, {
    merchant: 'Refund to your bank account',
    category: 'Refund',
    amount: 820,
    type: 'credit',
    eligibleForRedemption: false,
    refund: 'R-61',
    itc: 'TWLT.000.550.000.DR',
  }),
  bought(11, 13, { merchant: 'Matinee Tickets', category: 'Entertainment', amount: 499, state: 'Reversed' }),
  bought(10, 14, {
    merchant: 'Sri Venkateswara Swamy Vegetables, Fruits and General Provisions Wholesale and Retail Stores',
    category: 'Groceries',
    amount: 123456.5,
  }),
];

/** Returns two cafe visits per day for a year. Tanvi, an add-on card holder, has paid for some of them. */
const cafes = (): Transaction[] =>
  Array.from({ length: 730 }, (_, index) =>
    transaction({
      transactionId: `41220${String(index).padStart(7, '0')}`,
      transactionDateTime: `${daysFromNow(-20 - Math.floor(index / 2))}T${index % 2 ? '09' : '17'}:40:00`,
      merchant: ['Blue Lantern Cafe', 'Cafe Monsoon', 'Cafe on the Corner'][index % 3],
      amount: 90 + (index % 17) * 12.5,
      ...(index % 5 === 0 && { spender: tanvi }),
    }),
  );

/** Returns the payment for a flight and its refund after a dispute. */
const flight = (): Transaction[] => {
  // Shared by the payment and the refund, so that both have the same merchant and amount.
  const paid = { merchant: 'Coastal Air', category: 'Travel', amount: 12400.5, eligibleForRedemption: false };
  // The refund comes 31 days after the payment. Its `originalTxnId` is the id that `bought` makes
  // for number 12, so the two must change together.
  return [bought(12, 62, paid), bought(13, 31, { ...paid, type: 'credit', originalTxnId: '412300024012' })];
};

/** Test customers with many transactions, or with unusual ones. */
export const transactionPeople = under('Purchases', () => [
  person({
    ...cardHolder(240),
    name: 'sudha',
    about:
      'card holder with a purchase of every kind, disputes, declined payments and 300 orders in the store',
    firstName: 'Sudha',
    lastName: 'Ramanathan',
    email: 'sudha.ramanathan@example.com',
    pan: 'ABCPR2400S',
    cards: [
      card({ cardToken: 'ct-v-240', number: '4111111111112400' }),
      card({ cardToken: 'ct-r-240', network: 'RUPAY', number: '6521111111112401', cvv: '240' }),
    ],
    creditLimit: 300000,
    offeredLimit: null,
    // Each bill is higher than the purchases in its billing period, because Sudha still owed a part of the previous bill.
    bill: bill({ tad: 150000, mad: 7500 }),
    earlierBills: [{ tad: 148000 }, { tad: 152000 }, { tad: 145000 }],
    outstanding: 174399,
    rewardPoints: 25000,
    transactions: latestFirst([...everyKind(), ...cafes(), ...flight()]),
    family: [
      familyMember({ ...tanvi, mobileNo: '9876500242', relationshipType: 'DAUGHTER' }),
      familyMember({
        firstName: 'Venkatasubramaniam',
        realId: 'ch-venkat',
        mobileNo: '9876500243',
        relationshipType: 'FATHER',
      }),
      // The family member Ila hasn't accepted the invitation to an add-on card yet.
      familyMember({
        firstName: 'Ila',
        realId: '',
        mobileNo: '9876500244',
        status: 'INVITED',
        relationshipType: 'SISTER',
      }),
    ],
  }),
  person({
    ...cardHolder(241),
    name: 'manju',
    about: 'card holder whose card was moved from another bank',
    firstName: 'Manju',
    lastName: 'Hegde',
    email: 'manju.hegde@example.com',
    pan: 'ABCPH2410M',
  }),
]);
