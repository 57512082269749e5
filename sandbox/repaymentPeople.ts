/*
 * Builds the test card holders for AutoPay and overdue bills. Each entry is put together in
 * layers: `someone` supplies the identity, and the fields after it add the mandate, bill, offers
 * or settlement that make the case special. The list is created inside the function passed to
 * `under`, so dates counted from today are computed when that function runs.
 */
import { type Bill, bill } from './records/bill';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { billMandate } from './records/mandate';
import { type Person, person } from './records/person';
import { everyOffer, partsOffer, runningSettlement } from './records/repaymentOffers';
import { under } from './under';

/**
 * Fields after the spread replace those from `cardHolder`. `name` must be lower case and not
 * empty: it becomes part of the e-mail address, which `provenBy` in `signUp.ts` compares with
 * lower-case input. Keep `index` at two digits and different for each person: 71 with "Kulkarni"
 * gives the ten-character PAN "ABCPK7134X", and `validate_identity` takes the first person whose
 * PAN matches.
 */
const someone = (index: number, name: string, lastName: string, about: string): Partial<Person> => ({
  ...cardHolder(index),
  name,
  about: `card holder ${about}`,
  firstName: name[0].toUpperCase() + name.slice(1),
  lastName,
  email: `${name}.${lastName.toLowerCase()}@example.com`,
  pan: `ABCP${lastName[0]}${index}34X`,
  offeredLimit: null,
});

/**
 * `details` comes last, so an entry can replace any of these defaults. The entries pass the same
 * 48000 and 2400 to the offers, so change them together. The settlement case adds repayments of
 * 14400, which lowers the outstanding amount from 60500.5 to 46100.5.
 */
const lateBill = (details: Partial<Bill> = {}) =>
  bill({ statementState: 'OVERDUE', tad: 48000, mad: 2400, dueDate: daysFromNow(-5), ...details });

/** Test customers with a card: one for each type of AutoPay, and one for each repayment offer for an overdue bill. */
export const repaymentPeople = under('Overdue bills and AutoPay', () => [
  person({
    ...someone(71, 'mohan', 'Kulkarni', 'with AutoPay from a bank account'),
    billMandate: billMandate(),
  }),
  person({
    ...someone(72, 'anita', 'Desai', 'whose AutoPay by UPI is paused'),
    billMandate: billMandate({ status: 'PAUSED', vpa: 'anita@harbour', bankName: undefined }),
  }),
  person({
    ...someone(73, 'ravi', 'Shetty', 'whose AutoPay ends soon'),
    billMandate: billMandate({ status: 'EXPIRING', end_date: daysFromNow(9) }),
  }),
  person({
    ...someone(74, 'geeta', 'Banerjee', 'whose AutoPay has ended'),
    billMandate: billMandate({ status: 'EXPIRED', end_date: daysFromNow(-4) }),
  }),
  person({
    ...someone(75, 'suresh', 'Pillai', 'whose AutoPay was refused by the bank'),
    billMandate: billMandate({ status: 'FAILURE', debits: [] }),
  }),
  person({
    ...someone(76, 'farida', 'Mistry', 'whose AutoPay isn’t confirmed by the bank yet'),
    billMandate: billMandate({ status: 'CREATED', debits: [] }),
  }),
  person({
    ...someone(77, 'kunal', 'Bose', 'with an overdue bill and all repayment offers'),
    outstanding: 60500.5,
    bill: lateBill(),
    repaymentOffers: everyOffer(48000, 2400),
    mayPayInParts: true,
    brokenPromises: [daysFromNow(-2)],
    hasLegalNotices: true,
  }),
  person({
    ...someone(78, 'shobha', 'Thomas', 'with a payment plan for an overdue bill'),
    outstanding: 60500.5,
    bill: lateBill(),
    repaymentOffers: { MULTISHOT_REPAYMENT_PLAN: partsOffer(2400) },
    repaymentConsent: { offerType: 'MULTISHOT', monthlyAmount: 7280, selectedTenure: { term: 6 } },
  }),
  person({
    ...someone(
      79,
      'prakash',
      'Naik',
      'whose payment plan starts without a payment and is reported to the credit bureaus',
    ),
    outstanding: 60500.5,
    bill: lateBill(),
    repaymentOffers: { MULTISHOT_REPAYMENT_PLAN: partsOffer(0, true) },
  }),
  person({
    ...someone(80, 'usha', 'Chandran', 'with an active settlement'),
    outstanding: 46100.5,
    bill: lateBill({ everB2: true, repayments: 14400 }),
    settlement: runningSettlement(6000),
  }),
  person({
    ...someone(81, 'bilal', 'Ansari', 'who has stopped paying the bills'),
    outstanding: 61000,
    bill: lateBill({ everNPA: true }),
    repaymentOffers: everyOffer(48000, 2400),
    mayPayInParts: true,
    hasLegalNotices: true,
  }),
]);
