import { authSession } from '../../../core/session/authSession';
import type { AppNotification } from '../../../platform/notifications';
import { useUpiManagement } from '../../upi/useUpiManagement';
import { namedTarget } from './followTap';

/** A shown request to pay, or to a mandate, also appears among those that wait. */
export async function refreshUpiRequests(notification: AppNotification): Promise<void> {
  const { type, value } = namedTarget(notification);
  if (type !== 'UPI' || !authSession.sessionId) return;
  const { handlePaymentRequest, handleAutopayRequest } = useUpiManagement.getState();
  if (value === 'COLLECT_TRANSACTION') await handlePaymentRequest();
  if (value === 'COLLECT_MANDATE') await handleAutopayRequest();
}
