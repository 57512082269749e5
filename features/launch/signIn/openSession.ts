import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { checkNotificationPermission } from '../../../shared/launch/signIn/checkNotificationPermission';
import { keepCustomerNo } from '../../../shared/launch/signIn/keepCustomerNo';
import { handleIntent } from './handleIntent';
import { skipToUpiOf } from './skipToUpiOf';

/**
 * Copies the customer's data into the session after a login. Returns the page to open next, or "elsewhere" if a payment
 * link has already opened a payment.
 */
export async function openSession(sessionId: string, customer: unknown) {
  const customerNo = stringAt('customerNo', customer);
  authSession.sessionId = sessionId;
  const isPaying = await handleIntent();

  if (customerNo) {
    GLOBAL_DATA.customerNo[0] = customerNo;
    keepCustomerNo(customerNo).catch((error) =>
      sendErrorToFirebase(`Error in storing custNo in sign-in, ${error}`),
    );
    checkNotificationPermission(customerNo);
    postHogCapture.updateUserProperties({ customerNo });
  }
  GLOBAL_DATA.eligible = booleanAt('eligible', customer) ?? null;
  GLOBAL_DATA.family = booleanAt('family', customer) ?? null;
  GLOBAL_DATA.skipToUpi = skipToUpiOf(customer);

  if (isPaying) return 'elsewhere';
  // Starts the UPI SDK in the background. Errors are ignored, because each UPI feature starts the SDK again if
  // necessary.
  import('../../../shared/upi/bridge/initUpiSdk').then(({ initUpiSdk }) => initUpiSdk()).catch(() => {});
  return { open: GLOBAL_DATA.skipToUpi === 'APPROVED' ? 'OpenDashboard' : 'StatusScreen' } as const;
}
