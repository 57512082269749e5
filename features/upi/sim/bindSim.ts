/*
 * Puts the SDK's binding request between two reads of the UPI session. The first read decides if
 * the request is needed. The second runs only after a failure and decides if the binding took
 * effect all the same. `isExhausted` lets the caller tell a used-up limit from other errors.
 */
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { stringAt } from '../../../core/helpers/lookups';
import { sdkEnums, type VpaAccount } from '../../../shared/paymentSdk/sdkMessages';
import { vpaAccountsIn } from '../../../shared/upi/bridge/linkedAccounts';
import { runOnSdk } from '../../../shared/upi/bridge/runOnSdk';
import { type UpiSession, upiSession } from '../../../shared/upi/bridge/sessionToken';
import { getBoundAndActivate } from '../../../shared/upi/bridge/upiRequests';

export const isExhausted = (error: unknown): boolean =>
  stringAt('data.errorCode', error) === sdkEnums.errorCodes.BIND_DEVICE_LIMIT_EXCEEDED;

/**
 * Every status except FRESH counts as bound, so a status added later would skip the SMS.
 */
const isBound = ({ status }: UpiSession): boolean => status !== 'FRESH';

const notKnown = (error: unknown) => {
  // Passed on unchanged, so that callers can still recognize an expired session.
  if (isSessionExpired(error)) return error;
  const errorMessage =
    'We couldn’t check if your phone is verified. Please try again. Your phone will send another SMS only if needed.';
  return createQuorvelUPIError('The result of the SIM binding is unknown', errorNames.APIFailed, {
    errorMessage,
  });
};

/**
 * Binds the customer's number to this phone by SMS, and returns the customer's restored accounts. If the phone is
 * already bound, for example after a lost response, no SMS is sent, because the number of attempts is limited.
 */
export async function bindSim(sim: object): Promise<readonly VpaAccount[]> {
  // If this read fails, the function ends here and no attempt is used up.
  const before = await upiSession.ensureData().catch((error) => {
    throw notKnown(error);
  });
  if (isBound(before)) return before.vpaAccounts;
  try {
    return await runOnSdk(getBoundAndActivate({ ...sim }), (payload) => {
      if (payload.status !== 'SUCCESS')
        throw new Error(`The SIM binding returned the status ${payload.status}`);
      // A response without accounts gives an empty list, which the store takes as "nothing
      // restored".
      return vpaAccountsIn(payload) ?? [];
    });
  } catch (error) {
    // A second read would change nothing about these two errors, so they go straight to the
    // caller.
    if (isExhausted(error) || isSessionExpired(error)) throw error;
    const after = await upiSession.refetch().catch((unread) => {
      throw notKnown(unread);
    });
    // If the response is lost but the new status is no longer FRESH, the failure is dropped and
    // the session's accounts are returned. If it is still FRESH, the first error is thrown,
    // because it tells why the binding failed.
    if (!isBound(after)) throw error;
    return after.vpaAccounts;
  }
}
