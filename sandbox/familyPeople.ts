import { cardHolder } from './records/cardHolder';
import { person } from './records/person';
import { under } from './under';

/** Who shares a credit limit with the family. */
export const familyPeople = under('Cards for the family', () => [
  person({
    ...cardHolder(561),
    name: 'latika',
    about: 'card holder with 5,000 contacts on her phone',
    firstName: 'Latika',
    lastName: 'Wagle',
    email: 'latika.wagle@example.com',
    pan: 'ABCPW5610L',
    otherContacts: 5000,
  }),
]);
