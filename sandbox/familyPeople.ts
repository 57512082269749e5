import { cardHolder } from './records/cardHolder';
import { daysFromNow, monthsAfter } from './records/dates';
import { familyMember, type MemberStatus, type SuggestedMember } from './records/familyMember';
import { person } from './records/person';
import { type Transaction, transaction } from './records/transaction';
import { under } from './under';

const asked = (number: number, firstName: string, status: MemberStatus, relationshipType: string) =>
  familyMember({ firstName, status, relationshipType, mobileNo: `9876500${number}` });

const ravi = { firstName: 'Ravi', realId: 'ch-ravi' };

/**
 * Asha's purchases on her earlier bills, latest first, with the number of months and days since each purchase. The
 * purchases on a bill add up to its amount in `earlierBills`. If they are in three categories, Asha gets a 5X bonus.
 */
const billedEarlier = [
  [1, 1, 'Konkan Kitchen', 620, 'Food & Dining'],
  [1, 2, 'Lotus Sarees', 3250, 'Shopping'],
  [1, 4, 'Konkan Stays', 5400, 'Travel'],
  [1, 10, 'Raga Music', 600, 'Electronics'],
  [2, 1, 'Nilgiri Tea House', 385.5, 'Food & Dining'],
  [2, 2, 'Vindhya Bazaar', 1260, 'Shopping'],
  [2, 4, 'Coastal Air', 7100, 'Travel'],
  [2, 10, 'Deccan Mobiles', 2490, 'Electronics'],
  [3, 12, 'Nilgiri Cycles', 4310.25, 'Shopping'],
] as const;

/**
 * Returns the purchases on the account of the test customer Asha. Purchases in the category "Groceries" were made by
 * Ravi, who has an add-on card.
 */
export const ashasPurchases = ({ transactions = [] } = cardHolder(1)): Transaction[] => [
  ...transactions.map((each) => (each.category === 'Groceries' ? { ...each, spender: ravi } : each)),
  ...billedEarlier.map(([months, days, merchant, amount, category], place) =>
    transaction({
      transactionId: String(412_300_000_011 + place),
      transactionDateTime: `${monthsAfter(daysFromNow(-days), -months)}T${19 - place}:35:00`,
      merchant,
      amount,
      category,
    }),
  ),
];

/**
 * Returns a family member for each state of an add-on card. Arjun is also a test customer, so developers can log in as
 * him.
 */
export const ashasFamily = () => [
  familyMember({ ...ravi, mobileNo: '9876500580' }),
  asked(581, 'Kabir', 'APPROVAL_REQUESTED', 'SON'),
  asked(582, 'Vivaan', 'INVITE_ACCEPTED', 'SON'),
  familyMember({ firstName: 'Arjun', realId: 'ch-7', mobileNo: '9876500007', status: 'INVITED' }),
  asked(583, 'Rahul', 'DECLINED', 'SPOUSE'),
  asked(584, 'Mohan', 'OFFER_EXPIRED', 'BROTHER'),
  asked(585, 'Ishaan', 'INVITATION_EXPIRED', 'BROTHER'),
];

/**
 * Returns the family members that the backend suggests for an add-on card. The first three are also in the contacts of
 * every simulated phone.
 */
export const ashasSuggestions = (): SuggestedMember[] => [
  { id: 's-1', firstName: 'Priya', lastName: 'Rao', relationship: 'SISTER' },
  { id: 's-2', firstName: 'Anil', lastName: 'Rao', relationship: 'FATHER' },
  { id: 's-3', firstName: 'Lakshmi', lastName: 'Venkataraman Subramanian Iyer', relationship: 'MOTHER' },
  { id: 's-4', firstName: 'Venkatanarasimharajuvaripetaa', relationship: 'DAUGHTER' },
  // The app doesn't suggest Rohit, because another brother is already in Asha's family list.
  { id: 's-5', firstName: 'Rohit', lastName: 'Rao', relationship: 'BROTHER' },
];

/** Test customers with a main card or an add-on card, who share a credit limit. */
export const familyPeople = under('Cards for the family', () => [
  person({
    ...cardHolder(560),
    name: 'savita',
    about: 'card holder whose son Neel has an add-on card',
    firstName: 'Savita',
    lastName: 'Rao',
    email: 'savita.rao@example.com',
    pan: 'ABCPR5600S',
    family: [
      familyMember({ firstName: 'Neel', realId: 'ch-17', mobileNo: '9876500017', relationshipType: 'SON' }),
    ],
    suggestedFamily: [{ id: 's-1', firstName: 'Anil', lastName: 'Rao', relationship: 'SPOUSE' }],
  }),
  person({
    ...cardHolder(561),
    name: 'latika',
    about: 'card holder with 5,000 contacts on her phone; her son Jatin is getting an add-on card',
    firstName: 'Latika',
    lastName: 'Wagle',
    email: 'latika.wagle@example.com',
    pan: 'ABCPW5610L',
    otherContacts: 5000,
    family: [
      familyMember({
        ...{ firstName: 'Jatin', realId: 'ch-426', mobileNo: '9876500426' },
        ...{ status: 'INVITE_ACCEPTED', relationshipType: 'SON' },
      }),
    ],
  }),
]);
