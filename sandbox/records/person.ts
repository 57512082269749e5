import { type Application, application, type Task } from './application';
import { type Bill, bill, type EarlierBill } from './bill';
import type { Card } from './card';
import type { CardMandateRecord } from './cardMandate';
import type { Delivery } from './delivery';
import type { DepositOrder } from './depositOrder';
import type { EmiRecord } from './emi';
import type { FamilyMember, SuggestedMember } from './familyMember';
import type { FixedDeposit } from './fixedDeposit';
import type { InboxMessage } from './inboxMessage';
import type { BillMandate } from './mandate';
import type { Move } from './move';
import type { Settlement } from './repaymentOffers';
import { type Rewards, rewards } from './rewards';
import type { TopUp } from './topUp';
import type { Transaction } from './transaction';
import { type Upi, upi } from './upi';

/**
 * Account status, which decides the page that the app opens after the login. The backend has numbers instead of names
 * for the statuses of add-on cards.
 */
type AccountStatus =
  | 'NO_CARD_HOLDER'
  | 'DETAILS_MISSING'
  | 'OFFER'
  | Task
  | 'DOORSTEP_KYC'
  | 'KYC'
  | 'BANK_ACCOUNT'
  | 'DEPOSIT'
  | 'MIGRATION_IN_PROCESS'
  | 'CARD_READY'
  | 'CARD_HOLDER'
  | 30
  | 53
  | 501;

export interface Person {
  /** Name for the URL that opens this customer's phone: `/?as=asha`. */
  name: string;
  /** One-line description of the test customer. `npm start` lists these descriptions. */
  about: string;
  /** Heading above this test customer in the list of `npm start`. */
  heading?: string;
  firstName: string;
  lastName: string;
  mobile: string;
  email: string;
  pan: string;
  pin: string;
  customerNo: string;
  cardHolderToken: string;
  /** Type of customer. The backend returns these flags for the mobile number during SIM binding. */
  flags: { existing: boolean; eligible: boolean; scoreUser: boolean; family: boolean };
  /** Number of SIM binding attempts that the customer has left. */
  simAttempts: number;
  /**
   * How the customer can log in on the phone: not at all yet ("NEW"), with an app PIN, or with an app PIN and
   * biometrics.
   */
  phone: 'NEW' | 'PIN' | 'BIOMETRICS';
  /**
   * Reason why the backend refuses a login from this phone, even with the correct app PIN. The customer must sign up
   * again.
   */
  refusal?: 'PIN_EXPIRED' | 'TOO_MANY_ATTEMPTS' | 'BIND_SIM';
  skipToUpi: 'APPROVED' | 'DECLINED' | 'PENDING';
  upi: Upi;
  /** True if the customer's phone has a token of the older UPI service. */
  olderUpi?: boolean;
  /** True if the customer can link the RuPay card to a UPI ID. */
  isSwitchLive: boolean;
  /** False if the payment provider doesn't allow this customer to use UPI. */
  mayUseUpi: boolean;
  /** Remote config values that only this customer's phone gets. */
  remoteConfig: Record<string, string | number | boolean>;
  /** Number of contacts on the phone, in addition to the sample contacts that every simulated phone has. */
  otherContacts?: number;
  product: { productCode: string; tenantId: number; bankCode: string; relationshipLevel: number };
  /** Account status. For applicants, `moveOn` calculates it from `application`. */
  status: AccountStatus;
  application: Application;
  /**
   * True if this customer was created while the sandbox was running, because a developer has signed up with an unknown
   * mobile number. The backend then has no sample data about the customer.
   */
  isNew?: boolean;
  nameOnCard?: { firstName: string; lastName: string };
  /** Material of the physical card: "PC" is plastic, "MC" is metal. */
  shortCode: 'PC' | 'MC';
  cards: Card[];
  cardSince: string;
  /** Family members whom this customer has invited to an add-on card. */
  family: FamilyMember[];
  suggestedFamily: SuggestedMember[];
  /**
   * "OPEN" if this customer can invite people to an add-on card, "USED_UP" if the maximum number is reached, "CLOSED"
   * if the backend offers no add-on cards.
   */
  familyInvites: 'OPEN' | 'USED_UP' | 'CLOSED';
  /** Delivery of the plastic card. Undefined until the card is made. */
  delivery?: Delivery;
  /** True if the bank still offers to switch on online payments for the customer's new card. */
  isNewToControls?: boolean;
  creditLimit: number;
  /** New credit limit that the bank offers, in rupees. Null if there is no offer. */
  offeredLimit: number | null;
  limitUpdates: { date: string; previousLimit: number; newLimit: number }[];
  /** Mandates that allow merchants to debit the card automatically. */
  mandates: CardMandateRecord[];
  /** True if the customer will get a metal card and must still enter the delivery address. */
  awaitsMetalCard: boolean;
  fixedDeposits: FixedDeposit[];
  /** Payments for fixed deposits, oldest first. */
  depositOrders: DepositOrder[];
  topUp: TopUp;
  /** Replacement of the customer's card with a new card. Undefined if the customer has no offer for a new card. */
  move?: Move;
  answeredSurveys: string[];
  outstanding: number;
  rewardPoints: number;
  rewards: Rewards;
  transactions: Transaction[];
  bill: Bill;
  /** Day of the month on which the bill is generated. */
  billDay: number;
  /** Bills before `bill`, latest first. */
  earlierBills: EarlierBill[];
  /** EMI plans, latest first. */
  emis: EmiRecord[];
  /** AutoPay mandate, which pays the bills automatically. Undefined if AutoPay isn't set up. */
  billMandate?: BillMandate;
  /** True if the customer can convert the bill to EMIs. */
  mayPayInParts: boolean;
  /** True if the customer must pay the minimum amount due before a purchase can be converted to EMIs. */
  asksDownPayment?: boolean;
  /**
   * True if the customer has chosen an EMI plan for the bill, but must pay the minimum amount due before the plan
   * starts.
   */
  awaitsDownPayment?: boolean;
  /** Repayment offers for an overdue bill, by type. */
  repaymentOffers: Record<string, object>;
  repaymentConsent?: { offerType: string; monthlyAmount?: number; selectedTenure?: { term: number } };
  /** Settlement that the customer is paying. During a settlement, the app shows no other repayment offers. */
  settlement?: Settlement;
  /** Days by which the customer had promised to pay, but didn't pay. */
  brokenPromises: string[];
  hasLegalNotices: boolean;
  /**
   * Status of the KYC that the card holder must repeat, and the number of days until it is due. Undefined if no KYC
   * must be repeated.
   */
  rekyc?: { kycStatus: string; kycDue: boolean; kycDueInDays: number };
  /**
   * Status of the KYC that the card holder must repeat, because their account is restricted. Undefined if the account
   * isn't restricted.
   */
  curing?: 'UNDER_REVIEW' | 'RE_EVALUATING' | 'INITIATED' | 'APPROVED' | 'REJECTED';
  address: { line1: string; line2: string; line3?: string; city: string; state: string; pinCode: string };
  /** Messages in the app's inbox, unread messages first. */
  inbox: InboxMessage[];
}

/** Returns the month and year in which the first card was issued. */
export const cardStart = ({ cardSince }: Person) => ({
  startMM: cardSince.slice(5, 7),
  startYY: cardSince.slice(2, 4),
});

/** Returns the UPI ID that the customer uses to pay and to receive money. */
export const upiIdOf = ({ upi: { accounts }, name }: Person): string => accounts[0]?.vpa ?? `${name}@qv`;

/** Returns a test customer with a new phone and no card. `details` overrides these default fields. */
export const person = ({
  bill: last = bill({ statementState: 'NOT_GENERATED', tad: 0, mad: 0 }),
  ...details
}: Partial<Person> = {}): Person => ({
  name: 'someone',
  about: 'someone',
  firstName: 'Asha',
  lastName: 'Rao',
  mobile: '9876500001',
  email: 'asha.rao@example.com',
  pan: 'ABCPR1234E',
  pin: '2580',
  customerNo: 'c-100',
  cardHolderToken: 'ch-1',
  flags: { existing: true, eligible: true, scoreUser: true, family: false },
  simAttempts: 3,
  phone: 'NEW',
  skipToUpi: 'DECLINED',
  upi: upi(),
  isSwitchLive: false,
  mayUseUpi: true,
  remoteConfig: {},
  product: { productCode: 'QV', tenantId: 12, bankCode: 'SIB', relationshipLevel: 0 },
  status: 'CARD_HOLDER',
  application: application({ isOfferTaken: true, hasCard: true, isCardActive: true }),
  shortCode: 'PC',
  cards: [],
  cardSince: '2024-01-01',
  family: [],
  suggestedFamily: [],
  familyInvites: 'OPEN',
  creditLimit: 150000,
  offeredLimit: null,
  limitUpdates: [],
  mandates: [],
  awaitsMetalCard: false,
  fixedDeposits: [],
  depositOrders: [],
  topUp: { token: 'tk-1' },
  answeredSurveys: [],
  outstanding: 0,
  rewardPoints: 0,
  rewards: rewards(),
  transactions: [],
  bill: last,
  billDay: Number(last.billDate.slice(-2)),
  earlierBills: [],
  emis: [],
  mayPayInParts: false,
  repaymentOffers: {},
  brokenPromises: [],
  hasLegalNotices: false,
  address: { line1: '1 MG Road', line2: '', city: 'Pune', state: 'MH', pinCode: '411001' },
  inbox: [],
  ...details,
});
