import { toast } from '../../../platform/toast';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { sdkEnums } from '../../../shared/upi/sdk/sdkMessages';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

const UNKNOWN = 'Your answer hasn’t been confirmed yet. What is still open stays in the list.';

/** Takes an answered request out of the list. Of an answer that nobody knows the end of, the list itself is asked. */
export async function settleAnswer(
  { status, reason, gatewayResponseCode }: PaymentResult,
  { updateId, failed }: { updateId: unknown; failed: string },
): Promise<void> {
  const { getPendingTransactionList } = useUpiManagement.getState();
  if (status === 'SUCCESS' || gatewayResponseCode === sdkEnums.NPCI_RESPONSE_CODE.DECLINE)
    return getPendingTransactionList('Update', { updateId });
  toast.show(status === 'PENDING' ? UNKNOWN : reason || failed, 'long');
  if (status === 'PENDING') await getPendingTransactionList();
}
