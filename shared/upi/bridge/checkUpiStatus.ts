import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import type { VpaAccount } from '../../paymentSdk/sdkMessages';
import { updateAccountsAfterSession } from './linkedAccounts';
import { getSessionTokenState, type UpiSession } from './sessionToken';
import { status, type UpiStatus } from './upiEnums';
import { updateUpiStatus } from './upiRequests';

interface DeviceState {
  /** How far the SDK says this phone is. */
  sessionTokenState: string;
  vpaAccounts?: readonly VpaAccount[];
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

const ignored = () => {};

async function report({ status: sessionTokenState, vpaAccounts, upiNumbers }: UpiSession): Promise<void> {
  const change = await getUpiStatus({ sessionTokenState, vpaAccounts });
  if (change !== status.INACTIVE && vpaAccounts.length > 0) {
    await updateAccountsAfterSession(vpaAccounts, upiNumbers).catch(ignored);
    const upiLiteEnabled = vpaAccounts.some(({ account }) => account.type?.includes('LITE'));
    await updateUpiStatus({ upiLiteEnabled }).catch(ignored);
  }
  if (change) await updateUpiStatus({ status: change });
}

type Known = Omit<UpiSession, 'status' | 'upiNumbers'> & { sessionTokenState: UpiSession['status'] };

/**
 * Makes the backend's view of the customer's UPI that of the phone, which is asked anew where nobody hands over what
 * it said. Never fails: nobody waits for its answer, and the next entry to UPI reports again.
 */
export const checkUpiStatus = async (known: Known | { getNewSessionTokenState: true }): Promise<void> =>
  ('sessionTokenState' in known
    ? report({ ...known, status: known.sessionTokenState })
    : getSessionTokenState().then(report)
  ).catch(ignored);
