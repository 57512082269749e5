import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { checkInNested, findMissingArgs } from '../../core/helpers/lookups';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';
import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import type { Domain } from './limits';

/** Why a card transaction was declined where the card holder can put it right. They begin with the domain. */
const declinedReasons = {
  DOM_ECOM_DISABLED: 'DOM_ECOM_DISABLED',
  DOM_LIMIT_EXCEEDED: 'DOM_LIMIT_EXCEEDED',
  INTER_ECOM_DISABLED: 'INTER_ECOM_DISABLED',
  INTER_LIMIT_EXCEEDED: 'INTER_LIMIT_EXCEEDED',
} as const;

const domains: Readonly<Record<string, Domain | undefined>> = { DOM: 'domestic', INTER: 'international' };

type TransactionData = Record<string, unknown>;
const FIELDS = ['currency', 'merchant', 'amount', 'declineReason', 'cardNetwork'];

/** The declined transaction that waits for the sign-in. The launch, which ends the last session, leaves it alone. */
let held: TransactionData | null = null;

const unknownValue = (message: string) =>
  createQuorvelError(message, services.DeclinedInternational, errorNames.UnknownValue);

let returnScreen: string | undefined;

function open(navigation: Pick<AppNavigation, 'navigate'>, transactionData: TransactionData): void {
  // A tap can ask twice, as a notification and as a redirection; the page itself is no place to return to.
  const { currentRouteName } = new NavigationService();
  if (currentRouteName !== 'InternationalTransDeclined') returnScreen = currentRouteName;
  navigation.navigate('InternationalTransDeclined', { transactionData, returnScreen });
}

/** A purchase that the card holder's own controls have stopped, and that they can put right. */
export const DeclinedPurchase = {
  declinedReasons,

  getDomain(declineReason: string): Domain {
    if (!Object.hasOwn(declinedReasons, declineReason))
      throw unknownValue(`Unknown declined reason found -> ${declineReason}`);
    const [prefix] = declineReason.split('_');
    const domain = domains[prefix];
    if (!domain) throw unknownValue(`Unknown domain found -> ${prefix}`);
    return domain;
  },

  /**
   * Opens the page where a declined transaction can be put right, or holds the transaction until somebody has
   * signed in. Takes a push notification; anything but a whole transaction is ignored.
   */
  storeNotificationData(notification: { data?: Record<string, unknown> }): void {
    const text = checkInNested('data.additionalParams', notification, true);
    const { isMissing, data } = findMissingArgs(FIELDS, typeof text === 'string' ? JSON.parse(text) : {});
    if (isMissing || !Object.hasOwn(declinedReasons, String(data.declineReason))) return;
    if (authSession.sessionId && GLOBAL_DATA.navigation) open(GLOBAL_DATA.navigation, data);
    else held = data;
  },

  /** The phone has another customer now. */
  forget(): void {
    held = null;
  },

  /** Opens what was held, once. */
  handleNotification(navigation: Pick<AppNavigation, 'navigate'> | null = GLOBAL_DATA.navigation): void {
    if (!held || !navigation) return;
    const transaction = held;
    held = null;
    open(navigation, transaction);
  },
};
