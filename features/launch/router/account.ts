import { booleanAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { SessionRecord } from '../../../core/session/SessionRecord';
import { CardDetails, type CardEntry } from '../../../shared/card/details/CardDetails';
import {
  CardDetailsList,
  copyStatusToSession,
  normalizeCard,
} from '../../../shared/card/details/CardDetailsList';

export type Account = Record<string, unknown>;

/**
 * Fields that the app copies from the account into the session after a login. No other part of the login fills these
 * fields.
 */
const sessionFields: { [Key in keyof SessionRecord]?: (key: string, account: Account) => unknown } = {
  firstName: stringAt,
  lastName: stringAt,
  mobileNumber: stringAt,
  embosserNameLine1: stringAt,
  embosserNameLine2: stringAt,
  cardHolderToken: stringAt,
  cardProductId: stringAt,
  cardProductEntityType: numberAt,
  shortCode: stringAt,
  appDashboardState: numberAt,
  allowAddressUpdate: booleanAt,
  checkRevisedLimit: booleanAt,
  startMM: stringAt,
  startYY: stringAt,
  awbNumber: (key, account) => stringAt(key, account) ?? numberAt(key, account),
  newDeliveryDetails: objectAt,
};

/** Returns the account's cards. Cards with a network that the app doesn't support are left out. */
export const cardsIn = (account: Account) =>
  objectsAt('cardDetailsList', account)
    ?.map(normalizeCard)
    .filter(({ network }) => CardDetails.isValidNetwork(network)) as
    | CardEntry[] // This cast is safe: the filter checks `network`, and the backend always sends the other fields.
    | undefined;

export function fillSession(account: Account): void {
  const fields = Object.entries(sessionFields).map(([key, read]) => [key, read(key, account)]);
  takeOver(Object.fromEntries(fields));
  const entries = cardsIn(account);
  const card = entries && takeCards(entries);
  GLOBAL_DATA.network = card?.network ?? stringAt('offeredNetwork', account) ?? networkOfTheBank();
}

/**
 * Copies values into the session. Missing values (undefined and null) don't replace values that the session already
 * has.
 */
function takeOver(values: Partial<SessionRecord>): void {
  const known = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  Object.assign(GLOBAL_DATA, Object.fromEntries(known));
}

/**
 * Adds the account's cards to the list of cards, and copies the status of the primary card into the session. Returns
 * the primary card.
 */
function takeCards(entries: CardEntry[]): CardDetails | undefined {
  const cards = new CardDetailsList();
  cards.addCards(entries);
  const card = cards.getPrimaryCardDetails();
  if (!card) return undefined;

  copyStatusToSession(card);
  takeOver({
    cardToken: card.cardToken,
    expirationMonth: card.expirationMonth,
    expirationYear: card.expirationYear,
  });
  // If the account has no name for the card, the card shows the customer's name.
  GLOBAL_DATA.embosserNameLine1 ||= GLOBAL_DATA.firstName;
  GLOBAL_DATA.embosserNameLine2 ||= GLOBAL_DATA.lastName;
  return card;
}

function networkOfTheBank(): string {
  const { banks, networks } = PRODUCT_CONSTANTS;
  return GLOBAL_DATA.bankCode === banks.CSB ? networks.MASTER_CARD : networks.VISA;
}
