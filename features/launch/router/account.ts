import { booleanAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { SessionRecord } from '../../../core/session/SessionRecord';
import { CardDetails, type CardEntry } from '../../../shared/card/details/CardDetails';
import { CardDetailsList, normalizeCard } from '../../../shared/card/details/CardDetailsList';

/** Where the account stands, as the backend answers it. */
export type Account = Record<string, unknown>;

/** What the session takes over under the same names. Nobody else fills these for a customer who comes back. */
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

/** The cards that the account lists. One of a network that this app doesn't know can't be shown. */
export const cardsIn = (account: Account) =>
  objectsAt('cardDetailsList', account)
    ?.map(normalizeCard)
    .filter(({ network }) => CardDetails.isValidNetwork(network)) as
    | CardEntry[] // What else a card holds is settled with the backend.
    | undefined;

export function fillSession(account: Account): void {
  const fields = Object.entries(sessionFields).map(([key, read]) => [key, read(key, account)]);
  takeOver(Object.fromEntries(fields));
  const entries = cardsIn(account);
  const card = entries && takeCards(entries);
  GLOBAL_DATA.network = card?.network ?? stringAt('offeredNetwork', account) ?? networkOfTheBank();
}

/** Leaves what the backend doesn't know as it was. */
function takeOver(values: Partial<SessionRecord>): void {
  const known = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  Object.assign(GLOBAL_DATA, Object.fromEntries(known));
}

/** Returns the primary one, which is the card of the session. */
function takeCards(entries: CardEntry[]): CardDetails | undefined {
  const cards = new CardDetailsList();
  cards.addCards(entries);
  const card = cards.getPrimaryCardDetails();
  if (!card) return undefined;

  GLOBAL_DATA.cardStatus[0] = card.cardStatus ?? null;
  GLOBAL_DATA.cardState[0] = card.cardState ?? null;
  GLOBAL_DATA.virtual[0] = card.virtual ?? null;
  takeOver({
    cardToken: card.cardToken,
    expirationMonth: card.expirationMonth,
    expirationYear: card.expirationYear,
  });
  // The card shows its holder's name where the bank embossed no other.
  GLOBAL_DATA.embosserNameLine1 ||= GLOBAL_DATA.firstName;
  GLOBAL_DATA.embosserNameLine2 ||= GLOBAL_DATA.lastName;
  return card;
}

function networkOfTheBank(): string {
  const { banks, networks } = PRODUCT_CONSTANTS;
  return GLOBAL_DATA.bankCode === banks.CSB ? networks.MASTER_CARD : networks.VISA;
}
