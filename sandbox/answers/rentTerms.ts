import { on } from '../handlers';
import { worthOf } from '../records/fixedDeposit';
import type { Person } from '../records/person';

/** Minimum total value of the fixed deposits that secure a card, in rupees. With less, the customer can't pay rent. */
const MIN_DEPOSIT = 50_000;

export const rentTermsOf = ({ name, fixedDeposits }: Person) => ({
  service: 'RENT',
  fees: 1.5,
  feesAfterDiscount: 1,
  locked: name === 'pooja',
  ruleCondition: fixedDeposits.length > 0 && worthOf(fixedDeposits) < MIN_DEPOSIT ? 'FD' : null,
  minAmount: 1000,
  newRecipientAllowed: true,
  recipientLimit: 3,
  trxnAllowedPerMonth: 2,
});

on('rentFeature', 'GET', ({ person }) => ({ storeServiceList: [rentTermsOf(person)] }));
