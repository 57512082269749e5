import { PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { beginBilling } from './billing';
import { card } from './card';
import type { Deposit } from './deposit';
import { type Kyc, nextWay } from './kyc';
import type { Person } from './person';

export interface BankOffer {
  decisionId: string;
  productCode: string;
  bankCode: string;
  bankId: number;
  shortCode: 'PC' | 'MC';
  network: 'VISA' | 'MASTER_CARD';
  limit: number;
}

/**
 * Data that the backend collects about an applicant: "CCM" is the CIBIL report, "CEM" the Experian report, "CPM" the
 * PAN check and "CGM" the address check.
 */
type DataCode = 'CCM' | 'CEM' | 'CPM' | 'CGM';

/**
 * How the credit bureau verifies an applicant: with an OTP, with another mobile number, or with questions about old
 * loans.
 */
type BureauProof = 'CODE' | 'OTHER_NUMBER' | 'QUESTIONS';
/** Tasks that some applicants must complete before the bank issues their card. */
export type Task =
  'PAN_PICTURE' | 'SELFIE' | 'NAME_ON_CARD' | 'ADDRESS' | 'ADDRESS_CHOICE' | 'DELIVERY_ADDRESS';

/** State of a customer's card application. `steps` calculates the current step from these fields. */
export interface Application {
  /** False until the customer has sent the application form. */
  hasApplied: boolean;
  /** Verification that the credit bureau still requires. Null if the applicant is verified. */
  bureauProof: BureauProof | null;
  /** Number of requests for the bank's decision that will still return "not decided yet". */
  waits: number;
  missingData: DataCode[];
  processingData: DataCode[];
  /**
   * Response that the applicant gets instead of an offer, because the application was refused. Null if the application
   * wasn't refused.
   */
  refusal: { status: number; body: object } | null;
  /**
   * Waitlist for the card. Null if the card is available for the applicant. `preBookingId` is null until the applicant
   * has joined the waitlist.
   */
  waitlist: { preBookingId: string | null } | null;
  /** Credit offers that the applicant can choose from. Empty after the applicant has chosen an offer. */
  choice: BankOffer[];
  /**
   * Simulated failures when the applicant chooses a bank's credit offer, by bank code. "REFUSED": the request fails.
   * "TAKEN_BACK": the request succeeds, but the bank then withdraws the offer.
   */
  brokenLocks: Partial<Record<string, 'REFUSED' | 'TAKEN_BACK'>>;
  isAddressSettled: boolean;
  isOfferTaken: boolean;
  /** Names of the personal details that the bank still needs. */
  missingDetails: string[];
  /** Personal details that the applicant has entered. The field names are those of the app's requests. */
  details: Record<string, unknown>;
  /** Identity verification (KYC). Null if the bank requires no KYC. */
  kyc: Kyc | null;
  /**
   * Tasks that the applicant must still complete, besides accepting the offer. The last task is the delivery address.
   * After it, the card is issued.
   */
  tasks: Task[];
  /** True if the bank only sends the card to the address that it already has. */
  isAddressFixed: boolean;
  /**
   * Reason why the chosen bank can't issue the card, and credit offers of other banks. Null if the bank can issue the
   * card.
   */
  rewind: { reason: string; header: string; subHeader: string; choice: BankOffer[] } | null;
  /**
   * New credit limit in rupees, if the bank has changed the limit after the offer. Null if the limit hasn't changed.
   */
  revisedLimit: number | null;
  /**
   * Bank account that the applicant must still verify, or null. `vendor` is the company that verifies the account with
   * a payment of ₹ 1. If `isAskedLate` is true, the applicant verifies the account only after the application, before
   * the card is activated.
   */
  unverifiedAccount: { vendor: 'V1' | 'JUSPAY'; isAskedLate?: boolean } | null;
  /** Fixed deposit that secures the card. Null if the card needs no deposit. */
  deposit: Deposit | null;
  /**
   * Invitation to an add-on card, which the main card holder must approve at the end. Null if the applicant wasn't
   * invited.
   */
  invitation: { isAccepted: boolean; hasAddress: boolean; isApproved: boolean } | null;
  /**
   * True if the applicant has accepted the final offer. The card is issued immediately, or after the fixed deposit is
   * paid.
   */
  hasCard: boolean;
  riskType?: 'HIGH' | 'LOW';
  /** True if the customer must repeat the SIM binding before activating the card. */
  mustVerifySim?: boolean;
  /** True if the virtual card is active. The plastic card is sent after this. */
  isCardActive: boolean;
}

/** Returns a card application in which all steps are complete. Use `details` to set the steps that are still open. */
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
  unverifiedAccount: null,
  deposit: null,
  invitation: null,
  hasCard: false,
  isCardActive: false,
  ...details,
});

/** Returns the card application of a person who was just invited to an add-on card. */
export const invited = (): Application =>
  application({
    isOfferTaken: true,
    invitation: { isAccepted: false, hasAddress: false, isApproved: false },
    missingDetails: ['pan', 'motherName', 'fatherName', 'nationality', 'dob', 'gender', 'citySelected'],
  });

interface Step {
  isDone: (application: Application) => boolean;
  /**
   * Account status during this step. Undefined if the bank hasn't approved the application, because the customer has no
   * account yet.
   */
  status?: Person['status'];
  /**
   * Returns the backend's response if the app requests the bank's decision during this step. If this function is
   * undefined, the response is the credit offer.
   */
  decision?: (application: Application, offer: object) => [status: number, body: object];
}

const task = (name: Task): Step => ({ isDone: ({ tasks }) => !tasks.includes(name), status: name });

/**
 * Steps of a card application, in order. The current step is the first one that isn't done.
 * To add a step, add a field to `Application`, a row here, and a request that changes the field with `moveOn`.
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
    isDone: ({ unverifiedAccount }) => !unverifiedAccount || unverifiedAccount.isAskedLate === true,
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
  // The response contains the offer twice, because one page of the app reads the offer's own fields, and another page
  // reads `offers`.
  return stepOf(known).decision?.(known, offer) ?? [200, { ...offer, offers: [offer] }];
}

export const offerIdOf = ({ customerNo }: Person): string => `o-${customerNo}`;

/** Returns the fields about the fixed deposit in a credit offer for a secured card. */
export const depositIn = (person: Person, { amount, isConfirmed }: Deposit) => ({
  offerId: offerIdOf(person),
  bankName: (PRODUCT_CONSTANTS.bankName as Partial<Record<string, string>>)[person.product.bankCode],
  fdAmount: amount,
  fdAmountConfirmed: isConfirmed,
});

/** Changes a customer's card application after a successful request, and updates the account status. */
export function moveOn(person: Person, changes: Partial<Application>): void {
  Object.assign(person.application, changes);
  const { status } = stepOf(person.application);
  person.status = status ?? 'NO_CARD_HOLDER';
  // People who were invited to an add-on card aren't "eligible", because they get the card without a credit offer.
  person.flags.eligible = status !== undefined && !person.application.invitation;
  // The app only lets customers log in on another phone if both `eligible` and `scoreUser` are true.
  if (person.flags.eligible) person.flags.scoreUser = true;
  if (!holdsCard(person)) return;
  person.flags.existing = true;
  if (person.cards.length > 0) return;
  person.cards.push(firstCardOf(person));
  beginBilling(person);
}

export const holdsCard = ({ status }: { status: string | number }) =>
  status === 'CARD_HOLDER' || status === 'CARD_READY';

/**
 * Marks an applicant's bank account as verified, so that the application can continue. Does nothing for card holders,
 * because their application is complete.
 */
export function proveAccount(person: Person): void {
  if (person.application.unverifiedAccount) moveOn(person, { unverifiedAccount: null });
}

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
