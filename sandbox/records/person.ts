import { type Application, application, type Task } from './application';
import { type Bill, bill } from './bill';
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
 * Account status, which decides the page that the app opens after the sign-in. The numbers are the backend's codes for
 * add-on cards.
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
  /** Name for the URL: `/?as=asha`. */
  name: string;
  /** One-line description, for developers who choose a person. */
  about: string;
  /** Heading above this person in the list that `npm start` prints. */
  heading?: string;
  firstName: string;
  lastName: string;
  mobile: string;
  email: string;
  pan: string;
  pin: string;
  customerNo: string;
  cardHolderToken: string;
  /** Customer type that the backend returns for the mobile number at the SIM binding. */
  flags: { existing: boolean; eligible: boolean; scoreUser: boolean; family: boolean };
  /** Number of SIM binding attempts that are left. */
  simAttempts: number;
  /** Earlier sign-up on this phone: none, with an app PIN, or with an app PIN and biometrics. */
  phone: 'NEW' | 'PIN' | 'BIOMETRICS';
  /** Reason why the backend rejects this phone, even with the correct PIN. The customer must sign up again. */
  refusal?: 'PIN_EXPIRED' | 'TOO_MANY_ATTEMPTS' | 'BIND_SIM';
  skipToUpi: 'APPROVED' | 'DECLINED' | 'PENDING';
  upi: Upi;
  /** True if the person has a token of the older UPI service. */
  olderUpi?: boolean;
  /** True if the RuPay card can be linked to a UPI ID. */
  isSwitchLive: boolean;
  /** False if the payment provider doesn't allow UPI on this phone. */
  mayUseUpi: boolean;
  /** Remote config values for this person's phone. */
  remoteConfig: Record<string, string | number | boolean>;
  /** Number of contacts on the phone in addition to the usual sample contacts. */
  otherContacts?: number;
  product: { productCode: string; tenantId: number; bankCode: string; relationshipLevel: number };
  /** For applicants, `moveOn` updates the status. */
  status: AccountStatus;
  application: Application;
  /**
   * True if the person has signed up while the sandbox runs. The backend then only has data that the person has
   * entered.
   */
  isNew?: boolean;
  /** Name that the applicant has confirmed for the card. */
  nameOnCard?: { firstName: string; lastName: string };
  /** Material of the physical card: "PC" plastic, "MC" metal. */
  shortCode: 'PC' | 'MC';
  cards: Card[];
  /** Day on which the first card was issued. */
  cardSince: string;
  /** People whom this person has invited to an add-on card. */
  family: FamilyMember[];
  suggestedFamily: SuggestedMember[];
  /** "CLOSED": the backend offers this person no add-on cards. "USED_UP": no more people can be invited. */
  familyInvites: 'OPEN' | 'USED_UP' | 'CLOSED';
  /** Delivery of the plastic card. Undefined until the card is made. */
  delivery?: Delivery;
  /** True if the bank still offers to switch on the new card's usage controls. */
  isNewToControls?: boolean;
  creditLimit: number;
  /** New credit limit that the backend offers, in rupees. Null if there is no offer. */
  offeredLimit: number | null;
  limitUpdates: { date: string; previousLimit: number; newLimit: number }[];
  /** Mandates by which merchants debit the card automatically. */
  mandates: CardMandateRecord[];
  /** True if the card is being replaced by a metal card, which still needs a delivery address. */
  awaitsMetalCard: boolean;
  /** Fixed deposits that secure the card. */
  fixedDeposits: FixedDeposit[];
  /** Payments for the fixed deposits, in order. */
  depositOrders: DepositOrder[];
  topUp: TopUp;
  /** Offer to move to another card, and how far the customer has got. */
  move?: Move;
  /** Ids of the surveys that this person has answered. */
  answeredSurveys: string[];
  outstanding: number;
  rewardPoints: number;
  rewards: Rewards;
  transactions: Transaction[];
  bill: Bill;
  /** Day of the month on which bills are created. */
  billDay: number;
  /** Amounts due on earlier bills, latest first. */
  earlierBills: number[];
  /** EMIs, latest first. */
  emis: EmiRecord[];
  /** AutoPay mandate that pays the bills. */
  billMandate?: BillMandate;
  /** True if this person can convert the bill into EMIs. */
  mayPayInParts: boolean;
  /** True if purchases can only be converted into EMIs after the minimum amount due is paid. */
  asksDownPayment?: boolean;
  /**
   * True if this person has chosen an EMI plan for the bill, and must pay the minimum amount due before the plan
   * starts.
   */
  awaitsDownPayment?: boolean;
  /** Repayment offers for a late bill, by type. */
  repaymentOffers: Record<string, object>;
  /** Repayment offer that this person has accepted. */
  repaymentConsent?: { offerType: string; monthlyAmount?: number; selectedTenure?: { term: number } };
  /** Active settlement. No other repayment offers are shown during a settlement. */
  settlement?: Settlement;
  /** Days by which this person had promised to pay, but didn't. */
  brokenPromises: string[];
  hasLegalNotices: boolean;
  /** Repeated KYC of a card holder, and when it is due. */
  rekyc?: { kycStatus: string; kycDue: boolean; kycDueInDays: number };
  /** Status of a KYC update. The card is restricted until the KYC is approved. */
  curing?: 'UNDER_REVIEW' | 'RE_EVALUATING' | 'INITIATED' | 'APPROVED' | 'REJECTED';
  address: { line1: string; line2: string; line3?: string; city: string; state: string; pinCode: string };
  /** Inbox messages, unread messages first. */
  inbox: InboxMessage[];
}

/** Returns the month in which the first card was issued. */
export const cardStart = ({ cardSince }: Person) => ({
  startMM: cardSince.slice(5, 7),
  startYY: cardSince.slice(2, 4),
});

/** Returns the UPI ID that the person pays with and is paid to. */
export const upiIdOf = ({ upi: { accounts }, name }: Person): string => accounts[0]?.vpa ?? `${name}@qv`;

/** Returns a card holder who is new on this phone and has no card yet. `details` overrides the default fields. */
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
