import { applicants } from './applicants';
import { billPeople } from './billPeople';
import { cardToBePeople } from './cardToBePeople';
import { ashasEmis, emiPeople } from './emiPeople';
import { issuancePeople } from './issuancePeople';
import { kycPeople } from './kycPeople';
import { peopleWhoApply } from './newApplicants';
import { payPeople } from './payPeople';
import { applicant, bankOffer } from './records/applicant';
import { application } from './records/application';
import { card } from './records/card';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { inboxMessage } from './records/inboxMessage';
import { kyc } from './records/kyc';
import { type Person, person } from './records/person';
import { rewards, usedPoints } from './records/rewards';
import { bankAccount, linkedUpi, liteAccount, upi } from './records/upi';
import { repaymentPeople } from './repaymentPeople';
import { supportPeople } from './supportPeople';
import { transactionPeople } from './transactionPeople';
import { ashasUpi, upiPeople } from './upiPeople';
import { visitPeople } from './visitPeople';

const ashasInbox = () => [
  inboxMessage({
    title: 'Your bill is ready',
    body: '₹ 12,500.50 is due in 12 days.',
    time: '2h ago',
    read: false,
    ctaText1: 'Pay now',
    ctaLink1: 'ConfirmAmount',
    cta1RedirectType: 'SCREEN',
    ctaText2: 'See bill',
    ctaLink2: 'QuorvelStatement',
  }),
  inboxMessage({
    title: 'A payment abroad was declined',
    body: 'Kyoto Gardens asked for JPY 98,000. That is above your limit for online payments abroad.',
    time: '5h ago',
    read: false,
    ctaText1: 'Review',
    ctaLink1: 'InternationalTransDeclined',
    paramMap: {
      declineReason: 'INTER_LIMIT_EXCEEDED',
      currency: 'JPY',
      merchant: 'Kyoto Gardens',
      amount: '98000',
      cardNetwork: 'VISA',
    },
  }),
  inboxMessage({
    title: 'Points added',
    body: '150 points for your last purchase.',
    time: '3d ago',
    ctaText1: 'Spent so far',
    ctaLink1: 'LifeTimeBurn',
    ctaText2: 'Highlights',
    ctaLink2: 'RewardHighlights',
  }),
  inboxMessage({
    title: 'Campaigns for you',
    body: 'A treasure hunt has begun.',
    time: '5d ago',
    ctaText1: 'See all',
    ctaLink1: 'ExclusivesScreen',
    cta1RedirectType: 'SCREEN',
  }),
];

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
    inbox: ashasInbox(),
    rewards: rewards({
      members: [{ firstName: 'Ravi', realId: 'ch-ravi', rewardPointsBalance: 900 }],
      used: [usedPoints()],
      bonuses: [
        {
          bonusType: 'Welcome Bonus',
          description: 'For your first purchase',
          date: daysFromNow(-40),
          rewardPoints: 500,
          status: 'credited',
        },
      ],
      referrals: [
        {
          activityType: 'REFERRAL_QUORVEL_ACTIVATION',
          points: 1000,
          referredUserName: 'Meera',
          date: daysFromNow(-20),
        },
      ],
    }),
    emis: ashasEmis(),
    upi: ashasUpi(),
    isSwitchLive: true,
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
  applicant({
    name: 'kavya',
    about: 'new applicant on a new phone',
    firstName: 'Kavya',
    lastName: 'Iyer',
    mobile: '9876500003',
    email: 'kavya.iyer@example.com',
    pan: 'ABCPI3456G',
    customerNo: 'c-102',
    cardHolderToken: 'ch-3',
    application: application({
      hasApplied: false,
      bureauProof: 'CODE',
      waits: 1,
      choice: [bankOffer('SIB', 110000), bankOffer('FED', 150000), bankOffer('IDIB', 80000)],
      kyc: kyc(),
    }),
  }),
  applicant({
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
    application: application(),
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
    upi: upi({ isActive: true, accounts: [bankAccount('meera@qv')] }),
  }),
  applicant({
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
    application: application({ waits: 6 }),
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
    flags: { existing: false, eligible: false, scoreUser: false, family: true },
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
    upi: linkedUpi('priya@qv', {
      accounts: [bankAccount('priya@qv'), liteAccount('priya@qv')],
    }),
  }),
  applicant({
    name: 'sanjay',
    about: 'has no access yet; the company takes no new applicants',
    firstName: 'Sanjay',
    lastName: 'Gupta',
    mobile: '9876500009',
    email: 'sanjay.gupta@example.com',
    pan: 'ABCPG9012N',
    customerNo: 'c-108',
    cardHolderToken: 'ch-9',
    remoteConfig: { isDirectFlowOpen: false },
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
  applicant({
    name: 'gauri',
    about: 'new applicant who has used up the attempts to verify the SIM',
    firstName: 'Gauri',
    lastName: 'Kulkarni',
    mobile: '9876500013',
    email: 'gauri.kulkarni@example.com',
    pan: 'ABCPK3456S',
    customerNo: 'c-112',
    cardHolderToken: 'ch-13',
    simAttempts: 0,
  }),
  person({
    ...cardHolder(14),
    name: 'tara',
    about: 'card holder with a metal card',
    firstName: 'Tara',
    lastName: 'Krishnamurthy',
    email: 'tara.krishnamurthy@example.com',
    pan: 'ABCPK4567T',
    product: { productCode: 'QV', tenantId: 14, bankCode: 'FED', relationshipLevel: 0 },
    shortCode: 'MC',
    cards: [card({ cardToken: 'ct-m-14', network: 'MASTER_CARD', number: '5555111111111414', cvv: '714' })],
  }),
  person({
    ...cardHolder(15),
    name: 'imran',
    about: 'card holder whose card is virtual so far',
    firstName: 'Imran',
    lastName: 'Sheikh',
    email: 'imran.sheikh@example.com',
    pan: 'ABCPS5678U',
    product: { productCode: 'QV', tenantId: 15, bankCode: 'BOB', relationshipLevel: 0 },
    cards: [card({ cardToken: 'ct-v-15', number: '4111111111111515', virtual: true, cardState: 'CREATED' })],
  }),
  person({
    ...cardHolder(16),
    name: 'divya',
    about: 'card holder who has locked the card',
    firstName: 'Divya',
    lastName: 'Pillai',
    email: 'divya.pillai@example.com',
    pan: 'ABCPP6789V',
    product: { productCode: 'QV', tenantId: 16, bankCode: 'SBM', relationshipLevel: 0 },
    cards: [
      card({ cardToken: 'ct-r-16', network: 'RUPAY', number: '6521111111111616', cardStatus: 'SUSPENDED' }),
    ],
  }),
  person({
    ...cardHolder(17),
    name: 'neel',
    about: "holds an add-on card on his mother's account",
    firstName: 'Neel',
    lastName: 'Rao',
    email: 'neel.rao@example.com',
    pan: 'ABCPR7890W',
    product: { productCode: 'QV', tenantId: 12, bankCode: 'SIB', relationshipLevel: 1 },
    offeredLimit: null,
  }),
  person({
    ...cardHolder(18),
    name: 'ishita',
    awaitsMetalCard: true,
    about: 'card holder who can have the RuPay card for UPI',
    firstName: 'Ishita',
    lastName: 'Chatterjee',
    email: 'ishita.chatterjee@example.com',
    pan: 'ABCPC8901X',
    cards: [
      card({ cardToken: 'ct-v-18', number: '4111111111111818' }),
      card({
        cardToken: 'ct-r-18',
        network: 'RUPAY',
        number: '6521111111111819',
        cvv: '818',
        virtual: true,
        cardStatus: 'NOT_CREATED',
        cardLevelType: 'FLOATER',
      }),
    ],
  }),
  person({
    ...cardHolder(19),
    name: 'leela',
    about: 'card holder who has just got the card and sets its controls up',
    firstName: 'Leela',
    lastName: 'Joshi',
    email: 'leela.joshi@example.com',
    pan: 'ABCPJ9012Y',
    isNewToControls: true,
    cards: [
      card({ cardToken: 'ct-v-19', number: '4111111111111919' }),
      card({
        cardToken: 'ct-r-19',
        network: 'RUPAY',
        number: '6521111111111920',
        cvv: '919',
        virtual: true,
        cardStatus: 'NOT_CREATED',
        cardLevelType: 'FLOATER',
      }),
    ],
  }),
  person({
    ...cardHolder(20),
    name: 'bhavna',
    about: 'card holder without an e-mail address',
    firstName: 'Bhavna',
    lastName: 'Solanki',
    email: '',
    pan: 'ABCPS0123Z',
  }),
  person({
    ...cardHolder(49),
    name: 'charu',
    about: 'customer whose only card is closed',
    firstName: 'Charu',
    lastName: 'Sethi',
    email: 'charu.sethi@example.com',
    pan: 'ABCPS2121C',
    cards: [card({ cardToken: 'ct-v-21', number: '4111111111112121', cardState: 'CLOSED' })],
  }),
  ...applicants(),
  ...peopleWhoApply(),
  ...billPeople(),
  ...cardToBePeople(),
  ...emiPeople(),
  ...issuancePeople(),
  ...kycPeople(),
  ...repaymentPeople(),
  ...supportPeople(),
  ...transactionPeople(),
  ...upiPeople(),
  ...visitPeople(),
  ...payPeople(),
];

export function createPeople(): Map<string, Person> {
  const people = new Map<string, Person>();
  for (const each of everybody()) {
    if (people.has(each.name)) throw new Error(`Two people of the sandbox are named ${each.name}`);
    people.set(each.name, each);
  }
  return people;
}
