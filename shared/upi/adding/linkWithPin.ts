import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { isTrue, type UpiAccount, type VpaAccount } from '../../paymentSdk/sdkMessages';
import { initAccountLinking } from '../bridge/upiRunners';
import { handleVpaAvailability } from '../linking/handleVpaAvailability';
import { usePinSetModal } from '../pin/usePinSetModal';

const missing = (name: string) =>
  createQuorvelUPIError(`${name} not found in the account to link`, errorNames.MissingValues);

/**
 * Links the account to the customer's UPI ID, and lets the customer set a UPI PIN if the account has none. Returns
 * undefined if the customer doesn't set the PIN; the account stays linked.
 */
export async function linkWithPin(
  { referenceId, mpinSet, type, ...details }: UpiAccount,
  { accountType = type, isWanted = () => true }: { accountType?: string; isWanted?: () => boolean } = {},
): Promise<VpaAccount | undefined> {
  if (!referenceId) throw missing('referenceId');
  if (mpinSet === undefined) throw missing('mpinSet');
  const customerVpa = await handleVpaAvailability();
  const { accounts, vpa } = await initAccountLinking({ accountReferenceId: referenceId, customerVpa });
  const linked = accounts.find((account) => account.referenceId === referenceId);
  if (!linked) throw missing('The linked account');
  if (!isTrue(mpinSet)) {
    // Doesn't ask for a PIN if the customer has left the flow.
    if (!isWanted()) return undefined;
    const account = { ...details, referenceId, type };
    const outcome = await usePinSetModal.getState().startProcess({ vpa, account, uiData: { accountType } });
    if (outcome !== 'SUCCESS') return undefined;
  }
  return { vpa, account: linked };
}
