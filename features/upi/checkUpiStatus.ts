import { createQuorvelUPIError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { RupayActivation } from '../card/rupay/RupayActivation';
import type { VpaAccount } from './sdk/sdkMessages';
import { status, type UpiStatus } from './upiEnums';
import { accountMapper, setLinkedAccounts, updateUpiNumbers, updateUpiStatus } from './upiRequests';

interface DeviceState {
  /** How far the SDK says this phone is. */
  sessionTokenState: string;
  vpaAccounts?: VpaAccount[];
}

/** What the backend must be told of the customer's UPI; null when it knows. */
export async function getUpiStatus({
  sessionTokenState,
  vpaAccounts = [],
}: DeviceState): Promise<UpiStatus | null> {
  const state = await RupayActivation.getUpiState();
  const { ACTIVATED, SETUP, NOT_ELIGIBLE } = RupayActivation.state;
  if (state === NOT_ELIGIBLE)
    throw createQuorvelUPIError(`Invalid UPI state - ${state} in getUpiStatus`, errorNames.LogicFailed);
  if (state === ACTIVATED && sessionTokenState === 'FRESH') return status.INACTIVE;
  return state === SETUP && vpaAccounts.length > 0 ? status.ACTIVE : null;
}

/** Reports the accounts and UPI numbers that this phone holds. */
async function updateAccountsAfterSession(
  vpaAccounts: readonly VpaAccount[],
  upiNumbers?: Parameters<typeof updateUpiNumbers>[0]['upiNumbers'],
): Promise<void> {
  const accounts = new Map<string, object[]>();
  for (const { vpa, account } of vpaAccounts)
    accounts.set(vpa, [...(accounts.get(vpa) ?? []), accountMapper(account)]);
  await updateUpiNumbers({ upiNumbers });
  await setLinkedAccounts({ vpaList: [...accounts].map(([vpa, own]) => ({ vpa, accounts: own })) });
}

const ignored = () => {};

/** Makes the backend's view of the customer's UPI that of the phone. Never fails: nobody waits for its answer. */
export async function checkUpiStatus({ sessionTokenState, vpaAccounts = [] }: DeviceState): Promise<void> {
  try {
    const change = await getUpiStatus({ sessionTokenState, vpaAccounts });
    if (change !== status.INACTIVE && vpaAccounts.length > 0) {
      await updateAccountsAfterSession(vpaAccounts).catch(ignored);
      const upiLiteEnabled = vpaAccounts.some(({ account }) => account.type?.includes('LITE'));
      await updateUpiStatus({ upiLiteEnabled }).catch(ignored);
    }
    if (change) await updateUpiStatus({ status: change });
  } catch {
    // The next entry to UPI reports again.
  }
}
