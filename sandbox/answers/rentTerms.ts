import { on } from '../handlers';
import { worthOf } from '../records/fixedDeposit';
import type { Person } from '../records/person';

/** Where the card stands on a deposit, it must be worth so much. */
const LEAST_DEPOSIT = 50_000;

/** On which terms somebody may pay rent with the card. */
export const rentTermsOf = ({ name, fixedDeposits }: Person) => ({
  service: 'RENT',
  fees: 1.5,
  feesAfterDiscount: 1,
  locked: name === 'pooja',
  ruleCondition: fixedDeposits.length > 0 && worthOf(fixedDeposits) < LEAST_DEPOSIT ? 'FD' : null,
  minAmount: 1000,
  newRecipientAllowed: true,
  recipientLimit: 3,
  trxnAllowedPerMonth: 2,
});

on('rentFeature', 'GET', ({ person }) => ({ storeServiceList: [rentTermsOf(person)] }));
