import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { SessionRecord } from '../../../core/session/SessionRecord';
import type { CardEntry } from '../../card/details/CardDetails';
import { CardDetailsList } from '../../card/details/CardDetailsList';

/** What the session takes over under the same names. Nobody else fills these for a customer who comes back. */
const sessionKeys = [
  'firstName',
  'lastName',
  'userEmail',
  'mobileNumber',
  'mobileNo',
  'embosserNameLine1',
  'embosserNameLine2',
  'cardHolderToken',
  'cardProductId',
  'cardProductEntityType',
  'shortCode',
  'appDashboardState',
  'allowAddressUpdate',
  'checkRevisedLimit',
  'startMM',
  'startYY',
  'awbNumber',
  'newDeliveryDetails',
] as const satisfies readonly (keyof SessionRecord)[];

/** Where the account stands, as the backend answers it. */
export interface Account extends Pick<SessionRecord, (typeof sessionKeys)[number]> {
  status: string | number;
  /** How far the deposit behind the card is. */
  subStatus: string | null;
  /** The network of a card that is still to come. */
  offeredNetwork: string | null;
  cardDetailsList: CardEntry[];
}

export function fillSession(account: Partial<Account>): void {
  takeOver(account, sessionKeys);
  if (Array.isArray(account.cardDetailsList)) takeCards(account.cardDetailsList);
  checkForNetworkInStatus(account);
}

/** Leaves what the backend doesn't know as it was. */
function takeOver<Key extends keyof SessionRecord>(
  record: { readonly [K in Key]?: unknown },
  keys: readonly Key[],
): void {
  for (const key of keys) {
    const value = record[key] ?? null;
    if (value !== null) Object.assign(GLOBAL_DATA, { [key]: value });
  }
}

function takeCards(entries: CardEntry[]): void {
  const cards = new CardDetailsList();
  cards.addCards(entries);
  const card = cards.getPrimaryCardDetails();
  if (!card) return;

  GLOBAL_DATA.cardStatus[0] = card.cardStatus ?? null;
  GLOBAL_DATA.cardState[0] = card.cardState ?? null;
  GLOBAL_DATA.virtual[0] = card.virtual ?? null;
  takeOver(card, [
    'cardToken',
    'cardNumber',
    'expirationMonth',
    'expirationYear',
    'activationDate',
    'physicalActivationDate',
  ]);
  // The card shows its holder's name where the bank embossed no other.
  GLOBAL_DATA.embosserNameLine1 ||= GLOBAL_DATA.firstName;
  GLOBAL_DATA.embosserNameLine2 ||= GLOBAL_DATA.lastName;
}

function checkForNetworkInStatus({ cardDetailsList, offeredNetwork }: Partial<Account>): void {
  const { banks, networks } = PRODUCT_CONSTANTS;
  const ofTheCard = cardDetailsList && new CardDetailsList().getPrimaryCardDetails()?.network;
  const ofTheBank = GLOBAL_DATA.bankCode === banks.CSB ? networks.MASTER_CARD : networks.VISA;
  GLOBAL_DATA.network = ofTheCard ?? offeredNetwork ?? ofTheBank;
}
