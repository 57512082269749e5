import { findMissingArgs } from '../../core/helpers/findMissingArgs';
import { checkInNested } from '../../core/helpers/lookups';
import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { NavigationService } from '../../core/navigation/NavigationService';
import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { DataStore } from '../../core/storage/DataStore';

/** Why a card transaction was declined where the card holder can put it right. They begin with the domain. */
const declinedReasons = {
  DOM_ECOM_DISABLED: 'DOM_ECOM_DISABLED',
  DOM_LIMIT_EXCEEDED: 'DOM_LIMIT_EXCEEDED',
  INTER_ECOM_DISABLED: 'INTER_ECOM_DISABLED',
  INTER_LIMIT_EXCEEDED: 'INTER_LIMIT_EXCEEDED',
} as const;

type TransactionData = Record<string, unknown>;
const FIELDS = ['currency', 'merchant', 'amount', 'declineReason', 'cardNetwork'];

const controls = new DataStore<{ transaction: TransactionData }>();

function open(navigation: Pick<AppNavigator, 'navigate'>, transactionData: TransactionData): void {
  const returnScreen = new NavigationService().currentRouteName;
  navigation.navigate('InternationalTransDeclined', { transactionData, returnScreen });
}

export const Controls = {
  declinedReasons,

  /**
   * Opens the page where a declined transaction can be put right, or holds the transaction until somebody has
   * signed in. Takes a push notification; anything but a whole transaction is ignored.
   */
  storeNotificationData(notification: { data?: Record<string, unknown> }): void {
    const text = checkInNested('data.additionalParams', notification, true);
    const { isMissing, data } = findMissingArgs(FIELDS, typeof text === 'string' ? JSON.parse(text) : {});
    if (isMissing || !Object.hasOwn(declinedReasons, String(data.declineReason))) return;
    if (authSession.sessionId && GLOBAL_DATA.navigation) open(GLOBAL_DATA.navigation, data);
    else controls.setData({ transaction: data });
  },

  /** Opens what was held, once. */
  handleNotification(navigation: Pick<AppNavigator, 'navigate'> | null = GLOBAL_DATA.navigation): void {
    const { transaction } = controls.getData(['transaction']).data;
    if (!transaction || !navigation) return;
    controls.deleteData('transaction');
    open(navigation, transaction);
  },
};
