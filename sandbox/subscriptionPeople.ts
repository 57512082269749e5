/*
 * Supplies test data about subscriptions: a list of mandates for Asha, and a group of customers
 * under their own heading. Each customer starts from a numbered `cardHolder`, and the fields after
 * the spread replace its values. The customers are built when the function from `under` is called,
 * not on import.
 */
import { cardHolder } from './records/cardHolder';
import { cardMandate, waitingMandate } from './records/cardMandate';
import { person } from './records/person';
import { rewards } from './records/rewards';
import { under } from './under';

/**
 * Returns the mandates of the test customer Asha: one of each type. Asha must approve the next debit of two mandates.
 */
export const ashasMandates = () => [
  ...(cardHolder(1).mandates ?? []),
  waitingMandate({
    mandate_id: 'm-1-4',
    merchant: 'Harbour Life Insurance',
    amount: 16500,
    category: 'Insurance',
    frequency: 'YEARLY',
  }),
  waitingMandate(
    {
      mandate_id: 'm-1-5',
      merchant: 'Monsoon Gym',
      amount: 1200,
      max_amount: 1000,
      category: 'Health & Wellness',
      custNickName: 'Sport',
    },
    1299.5,
  ),
  cardMandate({
    mandate_id: 'm-1-6',
    merchant: 'The Weekend Reader of Maharashtra and the Western Ghats',
    amount: 899,
    category: 'Magazines',
    interval: 3,
  }),
];

/**
 * Pallavi's 60 mandates go through this list ten times. Every fourth mandate is cancelled, so with
 * six categories the cancelled ones fall only on Insurance, Electronics and Magazines.
 */
const categories = ['Entertainment', 'Insurance', 'Education', 'Electronics', 'Groceries', 'Magazines'];

/**
 * Pallavi's amounts rise from 99 to 689, and 15 of her 60 mandates are cancelled: those with index
 * 3, 7, 11 and so on.
 */
export const subscriptionPeople = under('Subscriptions', () => [
  person({
    ...cardHolder(180),
    name: 'pallavi',
    about: 'card holder with 60 subscriptions',
    firstName: 'Pallavi',
    lastName: 'Narayanan',
    email: 'pallavi.narayanan@example.com',
    pan: 'ABCPN9191L',
    mandates: Array.from({ length: 60 }, (_, index) =>
      cardMandate({
        mandate_id: `m-180-${index}`,
        merchant: `Merchant ${index + 1}`,
        amount: 99 + index * 10,
        category: categories[index % categories.length],
        status: index % 4 === 3 ? 'cancelled' : 'activated',
      }),
    ),
  }),
  person({
    ...cardHolder(181),
    name: 'shirin',
    about: 'card holder whose membership plans are still being prepared',
    firstName: 'Shirin',
    lastName: 'Contractor',
    email: 'shirin.contractor@example.com',
    pan: 'ABCPC9292F',
    mandates: [],
    rewards: rewards({ hasPass: true }),
  }),
]);
