import { PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { beginBilling } from './billing';
import { card } from './card';
import type { Deposit } from './deposit';
import { type Kyc, nextWay } from './kyc';
import type { Person } from './person';

/** What a bank offers an applicant. */
export interface BankOffer {
  decisionId: string;
  productCode: string;
  bankCode: string;
  bankId: number;
  shortCode: 'PC' | 'MC';
  network: 'VISA' | 'MASTER_CARD';
  limit: number;
}

/** Reports of the credit bureaus (CIBIL, Experian), the check of the PAN and that of the address. */
type DataCode = 'CCM' | 'CEM' | 'CPM' | 'CGM';

/** How the credit bureau makes sure of an applicant: a code, another mobile number, questions on old credits. */
type BureauProof = 'CODE' | 'OTHER_NUMBER' | 'QUESTIONS';
/** What some applicants still do before the bank makes their card. */
export type Task =
  'PAN_PICTURE' | 'SELFIE' | 'NAME_ON_CARD' | 'ADDRESS' | 'ADDRESS_CHOICE' | 'DELIVERY_ADDRESS';

/** What is known of somebody's application. Where it stands follows from that; see `steps`. */
export interface Application {
  /** False: the app still has to ask who applies. */
  hasApplied: boolean;
  /** What the bureau wants before it gives its report. */
  bureauProof: BureauProof | null;
  /** How often the bank still answers that it hasn't decided. */
  waits: number;
  missingData: DataCode[];
  processingData: DataCode[];
  /** The end for now or for good: what the bank answers instead of an offer. */
  refusal: { status: number; body: object } | null;
  /** There are cards later only; a customer who reserves one gets a number. */
  waitlist: { preBookingId: string | null } | null;
  /** The banks among which the applicant chooses; none once one is locked. */
  choice: BankOffer[];
  /** By bank code, what becomes of a choice that doesn't hold: refused at once, or taken back while it is decided. */
  brokenLocks: Partial<Record<string, 'REFUSED' | 'TAKEN_BACK'>>;
  isAddressSettled: boolean;
  /** The applicant has said yes to the one offer that is left. */
  isOfferTaken: boolean;
  /** The personal details that the bank still lacks. */
  missingDetails: string[];
  /** Those that it has, by the names under which the app sends them. */
  details: Record<string, unknown>;
  /** How the applicant proves who they are; null where the bank asks nothing. */
  kyc: Kyc | null;
  /** Beside the offer, which is all that others have to settle. The last one, the delivery address, ends with the card. */
  tasks: Task[];
  /** The card goes to the address that the bank has, and to no other. */
  isAddressFixed: boolean;
  /** Why the bank is no longer the right one; the applicant can have the card from another. */
  rewind: { reason: string; header: string; subHeader: string; choice: BankOffer[] } | null;
  /** What the bank has made of the limit since the offer. */
  revisedLimit: number | null;
  /**
   * The bank wants to know whose account it is; `vendor`: who takes a rupee from there. `isAskedLate`: only when the
   * card is to be activated.
   */
  unprovedAccount: { vendor: 'V1' | 'JUSPAY'; isAskedLate?: boolean } | null;
  /** What stands behind a secured card. */
  deposit: Deposit | null;
  /** To a card on somebody else's account, who approves it in the end. */
  invitation: { isAccepted: boolean; hasAddress: boolean; isApproved: boolean } | null;
  /** The card holder's offer is accepted. Without a deposit to pay the card is made at once. */
  hasCard: boolean;
  /** "HIGH" is how the bank classes an applicant whom it watches. */
  riskType?: 'HIGH' | 'LOW';
  /** The activation of the card asks for another proof of the SIM. */
  mustVerifySim?: boolean;
  /** The virtual card works; from now on the plastic one is on its way. */
  isCardActive: boolean;
}

/** With nothing in the way of the card: say what is. */
export const application = (details: Partial<Application> = {}): Application => ({
  hasApplied: true,
  bureauProof: null,
  waits: 0,
  missingData: [],
  processingData: [],
  refusal: null,
  waitlist: null,
  choice: [],
  brokenLocks: {},
  isAddressSettled: false,
  isOfferTaken: false,
  missingDetails: [],
  details: {},
  kyc: null,
  tasks: [],
  isAddressFixed: false,
  rewind: null,
  revisedLimit: null,
  unprovedAccount: null,
  deposit: null,
  invitation: null,
  hasCard: false,
  isCardActive: false,
  ...details,
});

/** Of who has only just heard of a card on somebody else's account. */
export const invited = (): Application =>
  application({
    isOfferTaken: true,
    invitation: { isAccepted: false, hasAddress: false, isApproved: false },
    missingDetails: ['pan', 'motherName', 'fatherName', 'nationality', 'dob', 'gender', 'citySelected'],
  });

interface Step {
  isDone: (application: Application) => boolean;
  /** Where the router finds the account. There is none yet until the bank has approved. */
  status?: Person['status'];
  /** What the bank says when it is asked for its decision; the offer itself where nothing else is said. */
  decision?: (application: Application, offer: object) => [status: number, body: object];
}

const task = (name: Task): Step => ({ isDone: ({ tasks }) => !tasks.includes(name), status: name });

/**
 * An application stands at the first of these that isn't done. A new step is a fact of `Application`, a row here, and
 * the request that settles the fact by `moveOn`.
 */
const steps = {
  REFUSED: {
    isDone: ({ refusal }) => !refusal,
    decision: ({ refusal }) => [refusal?.status ?? 500, refusal?.body ?? {}],
  },
  FORM: { isDone: ({ hasApplied }) => hasApplied, decision: () => [417, {}] },
  BUREAU_PROOF: {
    isDone: ({ bureauProof }) => bureauProof === null,
    decision: () => [206, { missingData: ['CCM'], processingData: [] }],
  },
  BEING_DECIDED: { isDone: ({ waits }) => waits === 0, decision: () => [306, {}] },
  DATA_MISSING: {
    isDone: ({ missingData, processingData }) => missingData.length + processingData.length === 0,
    decision: ({ missingData, processingData }) => [206, { missingData, processingData }],
  },
  WAITLIST: {
    isDone: ({ waitlist }) => !waitlist,
    decision({ waitlist }, offer) {
      const preBookingId = waitlist?.preBookingId ?? null;
      const reserved = preBookingId !== null;
      return [202, { ...offer, preBookingId, reserved, offers: [{ ...offer, preBookingId }] }];
    },
  },
  BANKS_OFFERS: {
    isDone: ({ choice }) => choice.length === 0,
    status: 'OFFER',
    decision: ({ choice }) => [201, { offers: choice }],
  },
  OFFER: { isDone: ({ isOfferTaken }) => isOfferTaken, status: 'OFFER' },
  INVITATION: { isDone: ({ invitation }) => !invitation || invitation.isAccepted, status: 30 },
  PERSONAL_DETAILS: {
    isDone: ({ missingDetails }) => missingDetails.length === 0,
    status: 'DETAILS_MISSING',
  },
  BANK_ACCOUNT: {
    isDone: ({ unprovedAccount }) => !unprovedAccount || unprovedAccount.isAskedLate === true,
    status: 'BANK_ACCOUNT',
  },
  VISIT: {
    isDone: ({ kyc }) => !kyc?.visit || kyc.visit.progress === 'APPROVED',
    status: 'DOORSTEP_KYC',
  },
  IDENTITY: {
    isDone: ({ kyc }) => !kyc || kyc.isAskedLate || !nextWay(kyc),
    status: 'NO_CARD_HOLDER',
  },
  PAN_PICTURE: task('PAN_PICTURE'),
  SELFIE: task('SELFIE'),
  NAME_ON_CARD: task('NAME_ON_CARD'),
  ADDRESS: task('ADDRESS'),
  ADDRESS_CHOICE: task('ADDRESS_CHOICE'),
  DELIVERY_ADDRESS: task('DELIVERY_ADDRESS'),
  FAMILY_ADDRESS: { isDone: ({ invitation }) => !invitation || invitation.hasAddress, status: 53 },
  FAMILY_APPROVAL: { isDone: ({ invitation }) => !invitation || invitation.isApproved, status: 501 },
  CARD_HOLDERS_OFFER: { isDone: ({ hasCard }) => hasCard, status: 'NO_CARD_HOLDER' },
  DEPOSIT: { isDone: ({ deposit }) => !deposit || deposit.isPaid, status: 'DEPOSIT' },
  CARD_READY: { isDone: ({ isCardActive }) => isCardActive, status: 'CARD_READY' },
  CARD_IN_HAND: { isDone: () => false, status: 'CARD_HOLDER' },
} satisfies Record<string, Step>;

const stepOf = (known: Application): Step =>
  Object.values<Step>(steps).find(({ isDone }) => !isDone(known)) ?? steps.CARD_IN_HAND;

export function decisionOn(person: Person): [status: number, body: object] {
  const { product, shortCode, creditLimit, application: known, mobile } = person;
  const offer = {
    decisionId: `d-${person.customerNo}`,
    productCode: product.productCode,
    bankCode: product.bankCode,
    bankId: product.tenantId,
    shortCode,
    limit: creditLimit,
    network: 'VISA',
    mobileNo: mobile,
    addressChangeAllowed: !known.isAddressSettled,
    ...(known.deposit && {
      ...depositIn(person, known.deposit),
      [known.deposit.reason]: true,
      cohortCodes: known.deposit.cohortCodes,
    }),
  };
  // One screen reads the offer itself, the other the list.
  return stepOf(known).decision?.(known, offer) ?? [200, { ...offer, offers: [offer] }];
}

export const offerIdOf = ({ customerNo }: Person): string => `o-${customerNo}`;

/** What an offer says of the deposit behind it. */
export const depositIn = (person: Person, { amount, isConfirmed }: Deposit) => ({
  offerId: offerIdOf(person),
  bankName: (PRODUCT_CONSTANTS.bankName as Partial<Record<string, string>>)[person.product.bankCode],
  fdAmount: amount,
  fdAmountConfirmed: isConfirmed,
});

/** An accepted request changes what is known of the application, and the account follows. */
export function moveOn(person: Person, changes: Partial<Application>): void {
  Object.assign(person.application, changes);
  const { status } = stepOf(person.application);
  person.status = status ?? 'NO_CARD_HOLDER';
  // Somebody who is invited comes by that, and not by an offer.
  person.flags.eligible = status !== undefined && !person.application.invitation;
  // Without it the app lets nobody who is eligible back in.
  if (person.flags.eligible) person.flags.scoreUser = true;
  if (!holdsCard(person)) return;
  person.flags.existing = true;
  if (person.cards.length > 0) return;
  person.cards.push(firstCardOf(person));
  beginBilling(person);
}

/** Whose account lists cards. */
export const holdsCard = ({ status }: { status: string | number }) =>
  status === 'CARD_HOLDER' || status === 'CARD_READY';

/** A card holder proves accounts too, and stays where they are. */
export function proveAccount(person: Person): void {
  if (person.application.unprovedAccount) moveOn(person, { unprovedAccount: null });
}

/** One of the tasks is done. */
export const finish = (person: Person, ...done: Task[]): void =>
  moveOn(person, { tasks: person.application.tasks.filter((each) => !done.includes(each)) });

const firstCardOf = ({ customerNo, mobile }: Person) =>
  card({
    cardToken: `ct-${customerNo}`,
    number: `411111${mobile}`,
    cardStatus: 'INACTIVE',
    cardState: 'CREATED',
    virtual: true,
  });
