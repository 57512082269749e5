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
 * Where an account stands. It decides what the app opens after the sign-in; the family's numbers are the
 * card company's own.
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
  /** What `/?as=` names. */
  name: string;
  /** One line on who this is, for the developer who chooses. */
  about: string;
  /** What one can see with them, for the list of `npm start`. */
  heading?: string;
  firstName: string;
  lastName: string;
  mobile: string;
  email: string;
  pan: string;
  pin: string;
  customerNo: string;
  cardHolderToken: string;
  /** How the backend classes the number at the SIM binding. */
  flags: { existing: boolean; eligible: boolean; scoreUser: boolean; family: boolean };
  /** How often the binding of the SIM may still fail. */
  simAttempts: number;
  /** What the phone knows of an earlier sign-up: nothing, a PIN, or a PIN and biometrics. */
  phone: 'NEW' | 'PIN' | 'BIOMETRICS';
  /** Why the backend refuses that phone, also with the right PIN. A new sign-up is the cure. */
  refusal?: 'PIN_EXPIRED' | 'TOO_MANY_ATTEMPTS' | 'BIND_SIM';
  skipToUpi: 'APPROVED' | 'DECLINED' | 'PENDING';
  upi: Upi;
  /** Has a token of the older UPI. */
  olderUpi?: boolean;
  /** The RuPay card can be linked to a UPI ID. */
  isSwitchLive: boolean;
  /** False: the payment provider doesn't trust that phone. */
  mayUseUpi: boolean;
  /** Values of the remote configuration that this person's phone gets. */
  remoteConfig: Record<string, string | number | boolean>;
  /** How many people that phone's contacts hold beside the usual ones. */
  otherContacts?: number;
  product: { productCode: string; tenantId: number; bankCode: string; relationshipLevel: number };
  /** An applicant's follows the application. */
  status: AccountStatus;
  application: Application;
  /** Has applied since the company began, which knows nothing else of them than what they have told. */
  isNew?: boolean;
  /** As it was confirmed for the card. */
  nameOnCard?: { firstName: string; lastName: string };
  /** What the physical card is made of: "PC" plastic, "MC" metal. */
  shortCode: 'PC' | 'MC';
  cards: Card[];
  /** The day on which the first one was made. */
  cardSince: string;
  /** Whom this person has invited to a card on the same account. */
  family: FamilyMember[];
  suggestedFamily: SuggestedMember[];
  /** "CLOSED": the backend has no cards for this person's family. "USED_UP": nobody more can be invited. */
  familyInvites: 'OPEN' | 'USED_UP' | 'CLOSED';
  /** Of the plastic card, from its making on. */
  delivery?: Delivery;
  /** The bank still offers to switch the new card's controls on. */
  isNewToControls?: boolean;
  creditLimit: number;
  /** Another limit that the backend offers, or null. */
  offeredLimit: number | null;
  limitUpdates: { date: string; previousLimit: number; newLimit: number }[];
  /** What merchants debit from the card by themselves. */
  mandates: CardMandateRecord[];
  /** The card has become a metal one, which still needs an address. */
  awaitsMetalCard: boolean;
  /** The money behind the card. */
  fixedDeposits: FixedDeposit[];
  /** The payments for it, in their order. */
  depositOrders: DepositOrder[];
  topUp: TopUp;
  /** Another card that the company would like this person to have, and how far they have got to it. */
  move?: Move;
  /** The surveys that this person has answered, by their ids. */
  answeredSurveys: string[];
  outstanding: number;
  rewardPoints: number;
  rewards: Rewards;
  transactions: Transaction[];
  bill: Bill;
  /** On which day of the month bills are made. */
  billDay: number;
  /** What was due on the bills before, the latest first. */
  earlierBills: number[];
  /** The latest first. */
  emis: EmiRecord[];
  /** By which bills are paid by themselves. */
  billMandate?: BillMandate;
  /** The backend lets this person turn the bill into EMIs. */
  mayPayInParts: boolean;
  /** A purchase becomes EMIs only after the minimum amount due was paid. */
  asksDownPayment?: boolean;
  /** The plan for the bill is chosen and waits for that payment. */
  awaitsDownPayment?: boolean;
  /** Ways out of a late bill, by their kind. */
  repaymentOffers: Record<string, object>;
  /** The one that this person has agreed to. */
  repaymentConsent?: { offerType: string; monthlyAmount?: number; selectedTenure?: { term: number } };
  /** While a settlement runs nothing else is offered. */
  settlement?: Settlement;
  /** Days by which this person had promised to pay. */
  brokenPromises: string[];
  hasLegalNotices: boolean;
  /** When this card holder has to prove again who they are. */
  rekyc?: { kycStatus: string; kycDue: boolean; kycDueInDays: number };
  /** How far this card holder has got with a KYC that restricts the card. */
  curing?: 'UNDER_REVIEW' | 'RE_EVALUATING' | 'INITIATED' | 'APPROVED' | 'REJECTED';
  address: { line1: string; line2: string; line3?: string; city: string; state: string; pinCode: string };
  /** Unread messages first. */
  inbox: InboxMessage[];
}

/** The month in which the card has begun. */
export const cardStart = ({ cardSince }: Person) => ({
  startMM: cardSince.slice(5, 7),
  startYY: cardSince.slice(2, 4),
});

/** By which the person is paid, and pays. */
export const upiIdOf = ({ upi: { accounts }, name }: Person): string => accounts[0]?.vpa ?? `${name}@qv`;

/** A card holder who is on this phone for the first time and holds no card yet: say what is different. */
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
