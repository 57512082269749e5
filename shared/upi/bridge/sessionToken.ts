import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { createQuery } from '../../../core/requests/createQuery';
import { type SdkPayload, sdkEnums, type VpaAccount } from '../../paymentSdk/sdkMessages';
import { replaceVpaAccounts, vpaAccountsIn } from './linkedAccounts';
import { runOnSdk } from './runOnSdk';
import { getSessionToken, type UpiNumber } from './upiRequests';

const { FRESH, BOUND, LINKED, NOPERMISSION } = sdkEnums.sessionTokenState;
const { NO_PERMISSIONS, FAILURE } = sdkEnums.errorCodes;

/** How far this phone is with UPI, by the payment provider's word. */
export interface UpiSession {
  status: 'FRESH' | 'BOUND' | 'LINKED';
  vpaAccounts: readonly VpaAccount[];
  /** Absent where the answer doesn't list them. */
  upiNumbers?: readonly UpiNumber[];
}

const upiNumbersIn = (payload: unknown): UpiNumber[] | undefined =>
  objectsAt('upiNumbers', payload)?.flatMap((item) => {
    const [upiNumber, upiNumberStatus] = [stringAt('upiNumber', item), stringAt('upiNumberStatus', item)];
    return upiNumber && upiNumberStatus ? [{ vpa: stringAt('vpa', item), upiNumber, upiNumberStatus }] : [];
  });

function readSession(payload: SdkPayload): UpiSession {
  const { status, errorCode = status === NOPERMISSION ? NO_PERMISSIONS : FAILURE } = payload;
  if (status !== FRESH && status !== BOUND && status !== LINKED)
    throw createQuorvelUPIError(`The session token says ${status}`, errorNames.UnknownValue, { errorCode });
  return { status, vpaAccounts: vpaAccountsIn(payload) ?? [], upiNumbers: upiNumbersIn(payload) };
}

/** What the provider says of this phone, for everybody who shows it or decides by it. */
export const upiSession = createQuery({
  request: () => runOnSdk(getSessionToken(), readSession),
  onData: ({ status, vpaAccounts }) => {
    if (status !== LINKED || vpaAccounts.length > 0) replaceVpaAccounts(vpaAccounts);
  },
});

/** Asks the provider now. */
export const getSessionTokenState = (): Promise<UpiSession> => upiSession.fetch();

/** The linked accounts may have changed: a caller who needs them asks again. */
export function removeVpaAccounts(): void {
  replaceVpaAccounts([]);
  upiSession.invalidate();
}
