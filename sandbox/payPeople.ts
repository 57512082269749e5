/*
 * Builds the test customers for UPI: one with a very long history and open collect requests, one
 * who has never paid, one on the older service, and one with only a RuPay card linked. Each starts
 * from a numbered `cardHolder`, whose fields the later ones replace. `boughtLastMonth` generates
 * the many purchases of the first customer, which are merged with the usual ones of that card
 * holder and sorted by `latestFirst`.
 */
import { bill } from './records/bill';
import { card } from './records/card';
import { cardHolder } from './records/cardHolder';
import { daysFromNow, monthsAfter } from './records/dates';
import { LONG_PAYEE } from './records/payee';
import { person } from './records/person';
import { latestFirst, type Transaction, transaction } from './records/transaction';
import { CARD_BANK, cardAccount, collect, linkedUpi } from './records/upi';
import { upiHistory } from './records/upiHistory';
import { under } from './under';

/**
 * `as const` keeps each row a pair with its exact category name, instead of an array of plain
 * strings.
 */
const shops = [
  ['Annapurna Stores', 'Groceries'],
  ['Blue Lantern Cafe', 'Food & Dining'],
  ['Metro Card Top-up', 'Travel'],
  ['Sahyadri Books', 'Shopping'],
  ['Konkan Fuels', 'Fuel'],
] as const;

/** Returns `count` sample purchases of last month. */
const boughtLastMonth = (count: number): Transaction[] => {
  // Keeps only year and month of the date, so that the purchases stay in last month whenever the
  // sandbox runs. In the middle of March, this ends in "-02".
  const month = monthsAfter(daysFromNow(0), -1).slice(0, 7);
  return Array.from({ length: count }, (_, index) => {
    // Starts again after the fifth shop: index 7 gives row 2, Metro Card Top-up.
    const [merchant, category] = shops[index % shops.length];
    // Counts down from 28 to 01 and then starts again, so the list as a whole isn't in order of
    // time and has to be sorted by the caller. Every month has a day 28, so each date exists.
    const day = String(28 - (index % 28)).padStart(2, '0');
    // Index 7 gives the id 412500000007, day 21 and the amount 40 + 7 × 11.25 = 118.75. Amounts
    // range from 40 to 287.50. Shops, days and amounts repeat after 5, 28 and 23 purchases, so the
    // same combination would return only after 3,220, far more than the 500 used here.
    return transaction({
      ...{ merchant, category },
      transactionId: `4125${String(index).padStart(8, '0')}`,
      transactionDateTime: `${month}-${day}T11:20:00`,
      amount: 40 + (index % 23) * 11.25,
    });
  });
};

/** Test customers with special cases of UPI payments and collect requests. */
export const payPeople = under('UPI', () => [
  person({
    ...cardHolder(490),
    name: 'rajat',
    about:
      'has 2,000 UPI payments and 500 purchases last month; has a payment request for ₹ 1,00,000 from someone with a long name, and an expired one',
    firstName: 'Rajat',
    lastName: 'Chaudhary',
    email: 'rajat.chaudhary@example.com',
    pan: 'ABCPC4900M',
    transactions: latestFirst([...(cardHolder(490).transactions ?? []), ...boughtLastMonth(500)]),
    // Depending on today’s date, the purchases of last month are on one of these bills, or on both.
    bill: bill({ tad: 94500.5, mad: 4725 }),
    earlierBills: [{ tad: 82000 }],
    outstanding: 94500.5,
    upi: linkedUpi('rajat@qv', {
      history: upiHistory('rajat@qv', 'Rajat Chaudhary', 2000),
      collects: [
        collect('rajat@qv', {
          payeeName: LONG_PAYEE,
          payeeVpa: 'produce.marketing.cooperative.sahyadri@harbour',
          amount: '100000.00',
          remarks: 'Deposit for the stall at the winter market, 2nd part',
        }),
        collect('rajat@qv', {
          gatewayTransactionId: 'QVCrajat@qv2',
          expiry: `${daysFromNow(-1)}T18:05:00+05:30`,
          isVerifiedPayee: false,
        }),
      ],
    }),
  }),
  person({
    ...cardHolder(491),
    name: 'mitali',
    about: 'has set up UPI but never paid with it',
    firstName: 'Mitali',
    lastName: 'Ghosh',
    email: 'mitali.ghosh@example.com',
    pan: 'ABCPG4910N',
    upi: linkedUpi('mitali@qv'),
  }),
  person({
    ...cardHolder(492),
    name: 'gulab',
    about: 'is registered with the older UPI service, without a UPI ID',
    firstName: 'Gulab',
    lastName: 'Thakur',
    email: 'gulab.thakur@example.com',
    pan: 'ABCPT4920P',
    olderUpi: true,
  }),
  person({
    ...cardHolder(520),
    name: 'ketaki',
    about: 'has only her RuPay card on UPI, which can pay merchants but not people',
    firstName: 'Ketaki',
    lastName: 'Kulkarni',
    email: 'ketaki.kulkarni@example.com',
    pan: 'ABCPK5200Q',
    cards: [
      card({ cardToken: 'ct-v-520', number: '4111111111115200' }),
      card({
        cardToken: 'ct-r-520',
        network: 'RUPAY',
        number: '6521111111119876',
        virtual: true,
        cardLevelType: 'FLOATER',
      }),
    ],
    upi: linkedUpi('ketaki@qv', { accounts: [cardAccount('ketaki@qv')], linkedCards: [CARD_BANK] }),
  }),
]);
