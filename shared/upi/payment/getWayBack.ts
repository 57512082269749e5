import { isRouteName } from '../../../core/navigation/navigate';
import type { RouteName } from '../../../core/navigation/Routes';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { OpenDashboardUtils } from '../openDashboard/OpenDashboardUtils';

/** Nobody returns to a sign-in that is over, nor to a UPI page that began with an earlier request. */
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

/** Where the customer stood when the payment began, or where they would stand without it. */
export const getWayBack = (paymentInitiatedFrom?: string): RouteName =>
  isRouteName(paymentInitiatedFrom) && !passed.includes(paymentInitiatedFrom)
    ? paymentInitiatedFrom
    : OpenDashboardUtils.getReturnScreen();

/** A customer who pays again does so from the app; all other links come from another one. */
export const isPaidAgain = (paymentInitiatedFrom?: string) =>
  paymentInitiatedFrom === 'UPITransactionDetails';

/** What closes by itself soon after a payment that was made. An iPhone's apps never leave by themselves. */
export function closesAfter(paymentInitiatedFrom?: string): 'PAGE' | 'APP' | undefined {
  if (os.name === 'ios') return undefined;
  // A gateway's page in this app may have asked, and waits below for the payment.
  return isPaidAgain(paymentInitiatedFrom) || GLOBAL_DATA.isInAppPayment ? 'PAGE' : 'APP';
}
