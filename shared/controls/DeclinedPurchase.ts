import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { checkInNested, findMissingArgs } from '../../core/helpers/lookups';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';
import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import type { Domain } from './limits';

/**
 * Decline reasons that the customer can fix. The prefix says whether the purchase was domestic ("DOM") or international
 * ("INTER").
 */
const declinedReasons = {
  DOM_ECOM_DISABLED: 'DOM_ECOM_DISABLED',
  DOM_LIMIT_EXCEEDED: 'DOM_LIMIT_EXCEEDED',
  INTER_ECOM_DISABLED: 'INTER_ECOM_DISABLED',
  INTER_LIMIT_EXCEEDED: 'INTER_LIMIT_EXCEEDED',
} as const;

const domains: Readonly<Record<string, Domain | undefined>> = { DOM: 'domestic', INTER: 'international' };

type TransactionData = Record<string, unknown>;
const FIELDS = ['currency', 'merchant', 'amount', 'declineReason', 'cardNetwork'];

/**
 * Declined purchase whose page opens after the next login. `endSession` doesn't clear this value, because a tap on a
 * notification can start the app, and the app calls `endSession` before it shows the login page.
 */
let held: TransactionData | null = null;

const unknownValue = (message: string) =>
  createQuorvelError(message, services.DeclinedInternational, errorNames.UnknownValue);

let returnScreen: string | undefined;

function open(navigation: Pick<AppNavigation, 'navigate'>, transactionData: TransactionData): void {
  // One tap on a notification can call this function twice. In the second call, the page is already open and must not
  // become its own return screen.
  const { currentRouteName } = new NavigationService();
  if (currentRouteName !== 'InternationalTransDeclined') returnScreen = currentRouteName;
  navigation.navigate('InternationalTransDeclined', { transactionData, returnScreen });
}

/** Opens the page for a purchase that was declined because of the customer's own card controls or limits. */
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
   * Opens the page of a declined purchase when the customer taps its push notification. Before the login, the purchase
   * is stored and its page opens later. Notifications with missing data are ignored.
   */
  storeNotificationData(notification: { data?: Record<string, unknown> }): void {
    const text = checkInNested('data.additionalParams', notification, true);
    const { isMissing, data } = findMissingArgs(FIELDS, typeof text === 'string' ? JSON.parse(text) : {});
    if (isMissing || !Object.hasOwn(declinedReasons, String(data.declineReason))) return;
    if (authSession.sessionId && GLOBAL_DATA.navigation) open(GLOBAL_DATA.navigation, data);
    else held = data;
  },

  /** Removes the stored declined purchase when another customer uses the phone. */
  forget(): void {
    held = null;
  },

  /**
   * Opens the page of the declined purchase that `storeNotificationData` has stored. Removes the purchase, so that its
   * page opens only once.
   */
  handleNotification(navigation: Pick<AppNavigation, 'navigate'> | null = GLOBAL_DATA.navigation): void {
    if (!held || !navigation) return;
    const transaction = held;
    held = null;
    open(navigation, transaction);
  },
};
