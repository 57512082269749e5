import { on, reply } from '../handlers';
import { daysFromNow } from '../records/dates';

// Simulates the backend endpoints for credit limit offers, the customer's decision, and earlier changes of the limit.

on('getLatestCreditOffer', 'GET', ({ person }) =>
  person.offeredLimit === null
    ? {}
    : { creditLimit: { approvedOffer: person.offeredLimit, expiryDate: daysFromNow(20) } },
);

on<{ accepted: boolean }>('updateCreditLimit', 'POST', ({ person, body }) => {
  if (!body.accepted || person.offeredLimit === null) return reply(409);
  const { creditLimit: previousLimit, offeredLimit: newLimit } = person;
  person.limitUpdates.unshift({ date: daysFromNow(0), previousLimit, newLimit });
  Object.assign(person, { creditLimit: newLimit, offeredLimit: null });
  return reply(202);
});

on('getCreditLimitUpdateHistory', 'GET', ({ person }) => ({ limitUpdates: person.limitUpdates }));
