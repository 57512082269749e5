import { isRouteName } from '../../../core/navigation/navigate';
import type { RouteName } from '../../../core/navigation/Routes';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { OpenDashboardUtils } from '../openDashboard/OpenDashboardUtils';

/** Pages that the app must not return to after a payment: login pages, and UPI pages of an earlier payment. */
const passed: readonly string[] = [
  'AppPinLogin',
  'FingerPrintLogin',
  'UPI',
  'UPILoader',
  'Setup',
  'UPIManagement',
  'UPIPayment',
  'UpiTransactionStatus',
];

/** Returns the page where the payment started, or the home page if the app can't return to that page. */
export const getWayBack = (paymentInitiatedFrom?: string): RouteName =>
  isRouteName(paymentInitiatedFrom) && !passed.includes(paymentInitiatedFrom)
    ? paymentInitiatedFrom
    : OpenDashboardUtils.getReturnScreen();

/** Returns true if the payment was started with "Pay again" in the transaction details, not by another app. */
export const isPaidAgain = (paymentInitiatedFrom?: string) =>
  paymentInitiatedFrom === 'UPITransactionDetails';

/**
 * Returns "PAGE" if the payment status page closes automatically after a successful payment, or "APP" if the whole app
 * closes. Returns undefined on iOS, where apps can't close themselves.
 */
export function closesAfter(paymentInitiatedFrom?: string): 'PAGE' | 'APP' | undefined {
  if (os.name === 'ios') return undefined;
  // If `isInAppPayment` is true, the customer has started the payment on a payment gateway's page in this app. Only the
  // status page closes then, because the gateway's page waits for the result.
  return isPaidAgain(paymentInitiatedFrom) || GLOBAL_DATA.isInAppPayment ? 'PAGE' : 'APP';
}
