import { sdkEnums } from '../../../shared/paymentSdk/sdkMessages';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

const UNKNOWN = 'Your reply is not confirmed yet. Requests that are still pending stay in this list.';

interface Settling {
  updateId: unknown;
  /** What the customer has answered: the SDK's own page may have asked once more. */
  done: (isDeclined: boolean) => string;
  failed: string;
  tell: (news: string) => void;
}

/** Takes an answered request out of the list. Of an answer that nobody knows the end of, the list itself is asked. */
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
