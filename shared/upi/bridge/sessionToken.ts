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

/**
 * UPI state of this phone, as the payment provider reports it: "FRESH" if UPI isn't set up, "BOUND" if the SIM card is
 * verified, "LINKED" if accounts are linked.
 */
export interface UpiSession {
  status: 'FRESH' | 'BOUND' | 'LINKED';
  vpaAccounts: readonly VpaAccount[];
  /** Customer's UPI numbers. Undefined if the response has no list of UPI numbers. */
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
    throw createQuorvelUPIError(`The session token has the status ${status}`, errorNames.UnknownValue, {
      errorCode,
    });
  return { status, vpaAccounts: vpaAccountsIn(payload) ?? [], upiNumbers: upiNumbersIn(payload) };
}

/** Query for the UPI state of this phone: registration, linked accounts and UPI numbers. */
export const upiSession = createQuery({
  request: () => runOnSdk(getSessionToken(), readSession),
  onData: ({ status, vpaAccounts }) => {
    if (status !== LINKED || vpaAccounts.length > 0) replaceVpaAccounts(vpaAccounts);
  },
});

/** Fetches the UPI state of this phone, even if it is cached. */
export const getSessionTokenState = (): Promise<UpiSession> => upiSession.fetch();

/** Clears the list of linked accounts after a change. The accounts are fetched again when they are next needed. */
export function removeVpaAccounts(): void {
  replaceVpaAccounts([]);
  upiSession.invalidate();
}
