import { on } from '../handlers';
import type { Person } from '../records/person';

/** On which terms somebody may pay rent with the card. */
export const rentTermsOf = ({ name }: Person) => ({
  service: 'RENT',
  fees: 1.5,
  feesAfterDiscount: 1,
  locked: name === 'pooja',
  ruleCondition: name === 'harish' ? 'FD' : null,
  minAmount: 1000,
  newRecipientAllowed: true,
  recipientLimit: 3,
  trxnAllowedPerMonth: 2,
});

on('rentFeature', 'GET', ({ person }) => ({ storeServiceList: [rentTermsOf(person)] }));
