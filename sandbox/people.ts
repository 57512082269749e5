import { bill } from './records/bill';
import { card } from './records/card';
import { daysFromNow } from './records/dates';
import { type Person, person } from './records/person';
import { transaction } from './records/transaction';

const spent = (days: number, id: number, merchant: string, amount: number, category: string) =>
  transaction({
    transactionId: `4123000000${String(id).padStart(2, '0')}`,
    transactionDateTime: `${daysFromNow(-days)}T${10 + (id % 10)}:05:00`,
    merchant,
    amount,
    category,
  });

/** What a customer with some history on the card has; each gets records of their own. */
const cardHolder = (index: number): Partial<Person> => ({
  mobile: `98765000${String(index).padStart(2, '0')}`,
  customerNo: `c-${99 + index}`,
  cardHolderToken: `ch-${index}`,
  phone: 'PIN',
  cards: [card({ cardToken: `ct-v-${index}`, number: `41111111111143${20 + index}` })],
  outstanding: 12500.5,
  rewardPoints: 4200,
  bill: bill(),
  transactions: [
    spent(0, 1, 'Blue Lantern Cafe', 250.5, 'FOOD'),
    spent(1, 2, 'Sahyadri Books', 1349, 'SHOPPING'),
    spent(3, 3, 'Metro Card Top-up', 500, 'TRAVEL'),
    spent(6, 4, 'Annapurna Stores', 2876.25, 'GROCERY'),
    spent(9, 5, 'Kaveri Electronics', 7524.75, 'ELECTRONICS'),
  ],
});

const nobodyYet = { existing: false, eligible: false, scoreUser: false, family: false };

/** The people one can be. Everybody's PIN is 2580, so that nobody has to look it up. */
const everybody = (): Person[] => [
  person({
    ...cardHolder(1),
    name: 'asha',
    about: 'card holder with everything; signs in with the PIN',
    cards: [
      card({ cardToken: 'ct-v' }),
      card({
        cardToken: 'ct-r',
        network: 'RUPAY',
        number: '6521111111119876',
        cvv: '456',
        cardLevelType: 'FLOATER',
      }),
    ],
    inbox: [
      { title: 'Your bill is ready', body: '₹ 12,500.50 is due in 12 days.', time: '2h ago', read: false },
      { title: 'Points added', body: '150 points for your last purchase.', time: '3d ago', read: true },
    ],
  }),
  person({
    ...cardHolder(2),
    name: 'vikram',
    about: 'card holder; signs in with biometrics',
    firstName: 'Vikram',
    lastName: 'Menon',
    email: 'vikram.menon@example.com',
    pan: 'ABCPM2345F',
    phone: 'BIOMETRICS',
  }),
  person({
    name: 'kavya',
    about: 'new applicant on a new phone',
    firstName: 'Kavya',
    lastName: 'Iyer',
    mobile: '9876500003',
    email: 'kavya.iyer@example.com',
    pan: 'ABCPI3456G',
    customerNo: 'c-102',
    cardHolderToken: 'ch-3',
    flags: nobodyYet,
    status: 'NO_CARD_HOLDER',
  }),
  person({
    name: 'rohan',
    about: 'customer of the sister score service, with an offer',
    firstName: 'Rohan',
    lastName: 'Deshpande',
    mobile: '9876500004',
    email: 'rohan.deshpande@example.com',
    pan: 'ABCPD4567H',
    customerNo: 'c-103',
    cardHolderToken: 'ch-4',
    flags: { existing: false, eligible: true, scoreUser: true, family: false },
    status: 'OFFER',
  }),
  person({
    ...cardHolder(5),
    name: 'meera',
    about: 'card holder on a new phone; proves it with the PAN ABCPN5678J',
    firstName: 'Meera',
    lastName: 'Nair',
    email: 'meera.nair@example.com',
    pan: 'ABCPN5678J',
    phone: 'NEW',
  }),
  person({
    name: 'deepak',
    about: 'started elsewhere, known but not eligible yet',
    firstName: 'Deepak',
    lastName: 'Yadav',
    mobile: '9876500006',
    email: 'deepak.yadav@example.com',
    pan: 'ABCPY6789K',
    customerNo: 'c-105',
    cardHolderToken: 'ch-6',
    flags: { existing: true, eligible: false, scoreUser: true, family: false },
    status: 'NO_CARD_HOLDER',
  }),
  person({
    name: 'arjun',
    about: "invited to a card on his sister Asha's account",
    firstName: 'Arjun',
    lastName: 'Rao',
    mobile: '9876500007',
    email: 'arjun.rao@example.com',
    pan: 'ABCPR7890L',
    customerNo: 'c-106',
    cardHolderToken: 'ch-7',
    flags: { ...nobodyYet, family: true },
    product: { productCode: 'QV', tenantId: 12, bankCode: 'SIB', relationshipLevel: 1 },
    status: 30,
  }),
  person({
    ...cardHolder(8),
    name: 'priya',
    about: 'chose UPI only',
    firstName: 'Priya',
    lastName: 'Sharma',
    email: 'priya.sharma@example.com',
    pan: 'ABCPS8901M',
    skipToUpi: 'APPROVED',
  }),
  person({
    name: 'sanjay',
    about: 'has no access yet; the company takes no new applicants',
    firstName: 'Sanjay',
    lastName: 'Gupta',
    mobile: '9876500009',
    email: 'sanjay.gupta@example.com',
    pan: 'ABCPG9012N',
    customerNo: 'c-108',
    cardHolderToken: 'ch-9',
    flags: nobodyYet,
    remoteConfig: { isDirectFlowOpen: false },
    status: 'NO_CARD_HOLDER',
  }),
  person({
    ...cardHolder(10),
    name: 'nisha',
    about: 'card holder whose PIN has expired',
    firstName: 'Nisha',
    lastName: 'Patel',
    email: 'nisha.patel@example.com',
    pan: 'ABCPP0123P',
    refusal: 'PIN_EXPIRED',
  }),
  person({
    ...cardHolder(11),
    name: 'farhan',
    about: 'card holder after too many wrong PINs',
    firstName: 'Farhan',
    lastName: 'Khan',
    email: 'farhan.khan@example.com',
    pan: 'ABCPK1234Q',
    refusal: 'TOO_MANY_ATTEMPTS',
  }),
  person({
    ...cardHolder(12),
    name: 'lakshmi',
    about: 'card holder whose SIM must be bound again',
    firstName: 'Lakshmi',
    lastName: 'Venkataraman',
    email: 'lakshmi.venkataraman@example.com',
    pan: 'ABCPV2345R',
    refusal: 'BIND_SIM',
  }),
];

export const createPeople = (): Map<string, Person> => new Map(everybody().map((each) => [each.name, each]));
