import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { SkipToUpi } from '../../../core/session/SessionRecord';
import { handleIntent } from '../../links/handleIntent';
import { checkNotificationPermission } from '../../notifications/checkNotificationPermission';
import { keepCustomerNo } from './keepCustomerNo';

const flag = (value: unknown) => (typeof value === 'boolean' ? value : null);
const skipToUpiOf = (value: unknown): SkipToUpi =>
  value === 'APPROVED' || value === 'PENDING' ? value : 'DECLINED';

/** Takes over who has signed in and answers where they go. A link that asked for a payment goes first. */
export async function openSession(sessionId: string, customer: Record<string, unknown>) {
  const { customerNo, eligible, family, skipToUpi } = customer;
  authSession.sessionId = sessionId;
  const isPaying = await handleIntent();

  if (typeof customerNo === 'string') {
    GLOBAL_DATA.customerNo[0] = customerNo;
    keepCustomerNo(customerNo).catch((error) =>
      sendErrorToFirebase(`Error in storing custNo in sign-in, ${error}`),
    );
    checkNotificationPermission(customerNo);
    postHogCapture.updateUserProperties({ customerNo });
  }
  GLOBAL_DATA.eligible = flag(eligible);
  GLOBAL_DATA.family = flag(family);
  GLOBAL_DATA.skipToUpi = skipToUpiOf(skipToUpi);

  if (isPaying) return 'elsewhere';
  // Nobody waits for it, and whoever needs the SDK starts it again.
  import('../../upi/sdk/initUpiSdk').then(({ initUpiSdk }) => initUpiSdk()).catch(() => {});
  return { open: GLOBAL_DATA.skipToUpi === 'APPROVED' ? 'OpenDashboard' : 'StatusScreen' } as const;
}
