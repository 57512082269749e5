import { bill } from './records/bill';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { type Person, person } from './records/person';

/** Who pays by the month in ways of their own. */
export const emiPeople = (): Person[] => [
  person({
    ...cardHolder(61),
    name: 'gopal',
    about: 'card holder with forty EMIs',
    firstName: 'Gopal',
    lastName: 'Subramaniam',
    email: 'gopal.subramaniam@example.com',
    pan: 'ABCPS3456G',
    offeredLimit: null,
  }),
  person({
    ...cardHolder(62),
    name: 'ritu',
    about: 'card holder who must pay the minimum due before anything becomes EMIs',
    firstName: 'Ritu',
    lastName: 'Malhotra',
    email: 'ritu.malhotra@example.com',
    pan: 'ABCPM4567H',
    offeredLimit: null,
    outstanding: 28400,
    bill: bill({ tad: 28400, mad: 1420, dueDate: daysFromNow(5) }),
    mayPayInParts: true,
    asksDownPayment: true,
  }),
  person({
    ...cardHolder(63),
    name: 'sohail',
    about: 'card holder whose bill becomes EMIs once the minimum due is paid',
    firstName: 'Sohail',
    lastName: 'Merchant',
    email: 'sohail.merchant@example.com',
    pan: 'ABCPM5678J',
    offeredLimit: null,
    outstanding: 22600,
    bill: bill({ tad: 22600, mad: 1130, dueDate: daysFromNow(3) }),
    mayPayInParts: true,
    awaitsDownPayment: true,
  }),
];
