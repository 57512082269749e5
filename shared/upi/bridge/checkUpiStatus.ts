import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import type { VpaAccount } from '../../paymentSdk/sdkMessages';
import { updateAccountsAfterSession } from './linkedAccounts';
import { getSessionTokenState, type UpiSession } from './sessionToken';
import { status, type UpiStatus } from './upiEnums';
import { updateUpiStatus } from './upiRequests';

interface DeviceState {
  /** State of the SDK's session on this phone, for example "FRESH" if UPI isn't set up. */
  sessionTokenState: string;
  vpaAccounts?: readonly VpaAccount[];
}

/** Returns the UPI status that the backend must store for the customer. Null if the backend's status is up to date. */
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
 * Reports the UPI status of this phone to the backend. Fetches the status from the SDK first if the caller doesn't pass
 * it. Never rejects, because the next visit to UPI reports the status again.
 */
export const checkUpiStatus = async (known: Known | { getNewSessionTokenState: true }): Promise<void> =>
  ('sessionTokenState' in known
    ? report({ ...known, status: known.sessionTokenState })
    : getSessionTokenState().then(report)
  ).catch(ignored);
