import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { sdkEnums } from '../../../shared/upi/sdk/sdkMessages';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

const UNKNOWN = 'Your answer hasn’t been confirmed yet. What is still open stays in the list.';

/** Takes an answered request out of the list. Of an answer that nobody knows the end of, the list itself is asked. */
export async function settleAnswer(
  { status, reason, gatewayResponseCode }: PaymentResult,
  { updateId, failed, tell }: { updateId: unknown; failed: string; tell: (news: string) => void },
): Promise<void> {
  const { getPendingTransactionList } = useUpiManagement.getState();
  if (status === 'SUCCESS' || gatewayResponseCode === sdkEnums.NPCI_RESPONSE_CODE.DECLINE)
    return getPendingTransactionList('Update', { updateId });
  tell(status === 'PENDING' ? UNKNOWN : reason || failed);
  if (status === 'PENDING') await getPendingTransactionList();
}
