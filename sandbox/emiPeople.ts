/*
 * Supplies the sandbox with EMI plans for one customer and with a group of customers whose EMIs
 * are special cases. Plans are made inside functions, so every call builds its own `emi` records
 * instead of sharing a list. Each customer starts from the `cardHolder` values for an index, and
 * the fields after that spread replace them, so the order inside each object matters.
 */
import { bill } from './records/bill';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { type EmiRecord, emi } from './records/emi';
import { tenLoans } from './records/loan';
import { person } from './records/person';
import { under } from './under';

/** Returns four EMI plans: two active plans, a paid plan and a foreclosed plan. */
export const ashasEmis = (): EmiRecord[] => [
  emi({
    merchantName: 'Malabar Furniture House',
    category: 'SHOPPING',
    amount: 24000,
    tenure: 6,
    posted: 2,
  }),
  emi({ merchantName: 'Raga Music', category: 'ELECTRONICS', amount: 8999, tenure: 9, posted: 4 }),
  emi({
    merchantName: 'Coastal Air',
    category: 'TRAVEL',
    amount: 12400,
    tenure: 3,
    posted: 3,
    status: 'COMPLETED',
  }),
  emi({
    merchantName: 'Nilgiri Cycles',
    category: 'SHOPPING',
    amount: 15500,
    tenure: 12,
    posted: 4,
    status: 'FORECLOSED',
  }),
];

/**
 * Position matters: `forty` picks a pair by index, so reordering these entries changes which
 * tenure goes with which shop.
 */
const shops = [
  ['Kaveri Electronics', 'ELECTRONICS'],
  ['Sahyadri Books and Stationery', 'SHOPPING'],
  ['Annapurna Stores', 'GROCERIES'],
  ['Himalaya Travels', 'TRAVEL'],
] as const;

/** Returns forty EMI plans, for a customer who has bought a lot on EMI over the years. */
const forty = () =>
  Array.from({ length: 40 }, (_, index) => {
    // Four shops and four tenures repeat in step, so a shop has the same tenure in every round:
    // indexes 1 and 5 both give Sahyadri Books and Stationery with tenure 6.
    const [merchantName, category] = shops[index % shops.length];
    const tenure = [3, 6, 9, 12][index % 4];
    // Indexes 0 to 8 are active. Of the other 31 plans, those at 10, 15, 20, 25, 30 and 35 are
    // foreclosed and 25 are completed.
    const isRunning = index < 9;
    // The remainder keeps `posted` below the tenure of an active plan: index 8 has tenure 3 and 2
    // posted.
    return emi({
      merchantName,
      category,
      amount: 3000 + index * 1234.5,
      tenure,
      posted: isRunning ? index % tenure : tenure,
      status: isRunning ? 'ACTIVE' : index % 5 === 0 ? 'FORECLOSED' : 'COMPLETED',
    });
  });

/** Test customers with special cases of EMIs. */
export const emiPeople = under('EMIs', () => [
  person({
    ...cardHolder(61),
    name: 'gopal',
    about: 'card holder with forty EMIs and ten loans',
    firstName: 'Gopal',
    lastName: 'Subramaniam',
    email: 'gopal.subramaniam@example.com',
    pan: 'ABCPS3456G',
    offeredLimit: null,
    emis: [...tenLoans(), ...forty()],
  }),
  person({
    ...cardHolder(62),
    name: 'ritu',
    about: 'card holder who must pay the minimum amount due before converting to EMIs',
    firstName: 'Ritu',
    lastName: 'Malhotra',
    email: 'ritu.malhotra@example.com',
    pan: 'ABCPM4567H',
    offeredLimit: null,
    outstanding: 40900.5,
    bill: bill({ tad: 28400, mad: 1420, dueDate: daysFromNow(5) }),
    mayPayInParts: true,
    asksDownPayment: true,
  }),
  person({
    ...cardHolder(63),
    name: 'sohail',
    about: 'card holder whose bill is converted to EMIs after the minimum amount due is paid',
    firstName: 'Sohail',
    lastName: 'Merchant',
    email: 'sohail.merchant@example.com',
    pan: 'ABCPM5678J',
    offeredLimit: null,
    outstanding: 35100.5,
    bill: bill({ tad: 22600, mad: 1130, dueDate: daysFromNow(3) }),
    mayPayInParts: true,
    awaitsDownPayment: true,
  }),
]);
