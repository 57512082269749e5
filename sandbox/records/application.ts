import { PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { beginBilling } from './billing';
import { card } from './card';
import type { Deposit } from './deposit';
import { type Kyc, nextWay } from './kyc';
import type { Person } from './person';

/** A bank's credit card offer to an applicant. */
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
 * Data that the backend collects about an applicant: credit bureau reports (CIBIL, Experian), PAN check and address
 * check.
 */
type DataCode = 'CCM' | 'CEM' | 'CPM' | 'CGM';

/** How the credit bureau verifies an applicant: by OTP, by another mobile number, or by questions about old loans. */
type BureauProof = 'CODE' | 'OTHER_NUMBER' | 'QUESTIONS';
/** Tasks that some applicants must complete before the bank issues their card. */
export type Task =
  'PAN_PICTURE' | 'SELFIE' | 'NAME_ON_CARD' | 'ADDRESS' | 'ADDRESS_CHOICE' | 'DELIVERY_ADDRESS';

/** State of an application for the card. The current step is calculated from these fields, see `steps`. */
export interface Application {
  /** False if the customer hasn't sent the application form yet. */
  hasApplied: boolean;
  /** Verification that the credit bureau requires before it returns its report. */
  bureauProof: BureauProof | null;
  /** Number of times that the bank still responds with "not decided yet". */
  waits: number;
  missingData: DataCode[];
  processingData: DataCode[];
  /** Response in place of an offer if the application was refused, temporarily or permanently. */
  refusal: { status: number; body: object } | null;
  /** Set if the card isn't available yet. `preBookingId` is set after the customer has joined the waitlist. */
  waitlist: { preBookingId: string | null } | null;
  /** Offers of the banks that the applicant can choose from. Empty after the applicant has chosen a bank. */
  choice: BankOffer[];
  /**
   * Banks, by bank code, whose offer can't be chosen. "REFUSED": the choice fails immediately. "TAKEN_BACK": the choice
   * is cancelled while the bank decides.
   */
  brokenLocks: Partial<Record<string, 'REFUSED' | 'TAKEN_BACK'>>;
  isAddressSettled: boolean;
  /** True if the applicant has accepted the offer. */
  isOfferTaken: boolean;
  /** Names of the personal details that the bank still needs. */
  missingDetails: string[];
  /** Personal details that the applicant has entered, by the field names of the app's requests. */
  details: Record<string, unknown>;
  /** Identity verification (KYC). Null if the bank requires none. */
  kyc: Kyc | null;
  /**
   * Tasks that are left besides accepting the offer. The delivery address is the last task, after which the card is
   * issued.
   */
  tasks: Task[];
  /** True if the card can only be sent to the address that the bank already has. */
  isAddressFixed: boolean;
  /** Reason why the chosen bank can't issue the card, and the offers of other banks. */
  rewind: { reason: string; header: string; subHeader: string; choice: BankOffer[] } | null;
  /** Credit limit if the bank has changed the limit after the offer. */
  revisedLimit: number | null;
  /**
   * Bank account that the applicant must still verify. `vendor` is the provider that checks the account with a payment
   * of ₹ 1. `isAskedLate` is true if the check is only required to activate the card.
   */
  unprovedAccount: { vendor: 'V1' | 'JUSPAY'; isAskedLate?: boolean } | null;
  /** Fixed deposit of a secured card. */
  deposit: Deposit | null;
  /** Invitation to an add-on card. The primary card holder approves the card at the end. */
  invitation: { isAccepted: boolean; hasAddress: boolean; isApproved: boolean } | null;
  /**
   * True after the applicant has accepted the final offer. The card is then issued, unless a deposit must be paid
   * first.
   */
  hasCard: boolean;
  /** Risk class that the bank gives the applicant. */
  riskType?: 'HIGH' | 'LOW';
  /** True if the SIM must be verified again to activate the card. */
  mustVerifySim?: boolean;
  /** True if the virtual card is active. The plastic card is sent afterwards. */
  isCardActive: boolean;
}

/** Returns an application whose steps are all done. Use `details` to set the steps that are still open. */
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

/** Returns the application of a person who was just invited to an add-on card. */
export const invited = (): Application =>
  application({
    isOfferTaken: true,
    invitation: { isAccepted: false, hasAddress: false, isApproved: false },
    missingDetails: ['pan', 'motherName', 'fatherName', 'nationality', 'dob', 'gender', 'citySelected'],
  });

interface Step {
  isDone: (application: Application) => boolean;
  /**
   * Account status while the application is at this step. Undefined if the account doesn't exist yet, because the bank
   * hasn't approved the application.
   */
  status?: Person['status'];
  /** Response to the request for the bank's decision. The default is the offer itself. */
  decision?: (application: Application, offer: object) => [status: number, body: object];
}

const task = (name: Task): Step => ({ isDone: ({ tasks }) => !tasks.includes(name), status: name });

/**
 * Steps of an application, in order. The current step is the first one that isn't done. To add a step, add a field to
 * `Application`, a row here, and a request that changes the field with `moveOn`.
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
  // One page of the app reads the offer's own fields, another page reads `offers`.
  return stepOf(known).decision?.(known, offer) ?? [200, { ...offer, offers: [offer] }];
}

export const offerIdOf = ({ customerNo }: Person): string => `o-${customerNo}`;

/** Returns the deposit fields of an offer for a secured card. */
export const depositIn = (person: Person, { amount, isConfirmed }: Deposit) => ({
  offerId: offerIdOf(person),
  bankName: (PRODUCT_CONSTANTS.bankName as Partial<Record<string, string>>)[person.product.bankCode],
  fdAmount: amount,
  fdAmountConfirmed: isConfirmed,
});

/** Changes an application after a successful request, and updates the person's account status. */
export function moveOn(person: Person, changes: Partial<Application>): void {
  Object.assign(person.application, changes);
  const { status } = stepOf(person.application);
  person.status = status ?? 'NO_CARD_HOLDER';
  // People who were invited to an add-on card get the card by invitation, not by an offer.
  person.flags.eligible = status !== undefined && !person.application.invitation;
  // Eligible customers can only sign in again if `scoreUser` is true.
  if (person.flags.eligible) person.flags.scoreUser = true;
  if (!holdsCard(person)) return;
  person.flags.existing = true;
  if (person.cards.length > 0) return;
  person.cards.push(firstCardOf(person));
  beginBilling(person);
}

/** Returns true if the account has a card. */
export const holdsCard = ({ status }: { status: string | number }) =>
  status === 'CARD_HOLDER' || status === 'CARD_READY';

/** Marks the bank account as verified. Card holders can also verify accounts, and their status doesn't change. */
export function proveAccount(person: Person): void {
  if (person.application.unprovedAccount) moveOn(person, { unprovedAccount: null });
}

/** Removes completed tasks from the application. */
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
