import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { billMandate } from './records/mandate';
import { type Person, person } from './records/person';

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

/** One card holder for each way in which bills are paid by themselves, and for each way out of late ones. */
export const repaymentPeople = (): Person[] => [
  person({
    ...someone(71, 'mohan', 'Kulkarni', 'whose bank pays the bill'),
    billMandate: billMandate(),
  }),
  person({
    ...someone(72, 'anita', 'Desai', 'whose automatic payment by UPI is paused'),
    billMandate: billMandate({ status: 'PAUSED', vpa: 'anita@harbour', bankName: undefined }),
  }),
  person({
    ...someone(73, 'ravi', 'Shetty', 'whose automatic payment ends soon'),
    billMandate: billMandate({ status: 'EXPIRING', end_date: daysFromNow(9) }),
  }),
  person({
    ...someone(74, 'geeta', 'Banerjee', 'whose automatic payment has ended'),
    billMandate: billMandate({ status: 'EXPIRED', end_date: daysFromNow(-4) }),
  }),
  person({
    ...someone(75, 'suresh', 'Pillai', 'whose automatic payment was refused by the bank'),
    billMandate: billMandate({ status: 'FAILURE', debits: [] }),
  }),
  person({
    ...someone(76, 'farida', 'Mistry', 'whose automatic payment the bank still sets up'),
    billMandate: billMandate({ status: 'CREATED', debits: [] }),
  }),
];
