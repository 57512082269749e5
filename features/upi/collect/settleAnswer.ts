import { sdkEnums } from '../../../shared/paymentSdk/sdkMessages';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

const UNKNOWN = 'Your reply to the UPI request is not confirmed yet. Please check your requests again later.';

interface Settling {
  updateId: unknown;
  /**
   * Returns the message to show after the request was approved or declined. `isDeclined` is the customer's final choice
   * on the payment SDK's page, which can differ from the button that they pressed in the app.
   */
  done: (isDeclined: boolean) => string;
  failed: string;
  tell: (news: string) => void;
}

/**
 * Shows whether a collect or mandate request was approved or declined, and removes it from the list. If the result is
 * unknown, refetches the list.
 */
export async function settleAnswer(
  { status, reason, gatewayResponseCode }: PaymentResult,
  { updateId, done, failed, tell }: Settling,
): Promise<void> {
  const { getPendingTransactionList } = useUpiManagement.getState();
  const isDeclined = gatewayResponseCode === sdkEnums.NPCI_RESPONSE_CODE.DECLINE;
  if (status === 'SUCCESS' || isDeclined) {
    tell(done(isDeclined));
    return getPendingTransactionList('Update', { updateId });
  }
  tell(status === 'PENDING' ? UNKNOWN : reason || failed);
  if (status === 'PENDING') await getPendingTransactionList();
}
