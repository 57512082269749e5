import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, QuorvelError } from '../../../core/errors/QuorvelError';
import { stringAt } from '../../../core/helpers/lookups';
import { notSent } from '../../paymentSdk/SdkRequests';
import { type SdkEvent, type SdkRequest, sdkEnums } from '../../paymentSdk/sdkMessages';
import { initUpiSdk } from './initUpiSdk';
import { askSdk, failureOf, hasLeftSdk, isUnclear } from './runOnSdk';
import {
  getAccountDeregisterPayload,
  getUpiLiteTopUpPayload,
  getWithDrawUpiLitePayload,
} from './upiRequests';

const { SUCCESS, PENDING } = sdkEnums.NPCI_RESPONSE_CODE;

/**
 * Result of moving money to or from UPI Lite. "PENDING" if the result isn't known yet. If the bank refuses the request,
 * the promise rejects instead.
 */
export type Movement = 'DONE' | 'PENDING';

function judge(event: SdkEvent): Movement {
  const code = stringAt('gatewayResponseCode', event.payload);
  const status = stringAt('status', event.payload);
  if (code === PENDING) return 'PENDING';
  if (code === SUCCESS) return 'DONE';
  const failure = failureOf(event);
  if (code === undefined && failure && isUnclear(failure)) return 'PENDING';
  if (failure || code || status === 'FAILURE') throw failure ?? failureOf({ ...event, error: true });
  return status === 'SUCCESS' ? 'DONE' : 'PENDING';
}

/**
 * Returns true if the error proves that no money was moved. After other errors, the money may have been moved. For
 * example, if the connection breaks during a request, the phone can send the request again on its own. The bank then
 * refuses the second request, although the first request was successful.
 */
export const hasMovedNothing = (error: unknown): boolean =>
  hasLeftSdk(error) || (error instanceof QuorvelError && error.name === errorNames.LogicFailed);

async function move(prepared: Promise<SdkRequest>): Promise<Movement> {
  const [request] = await Promise.all([prepared, initUpiSdk()]).catch((error) => {
    throw isSessionExpired(error) ? error : notSent('The movement could not be prepared');
  });
  try {
    return await askSdk(Promise.resolve(request), judge, { isPayment: true });
  } catch (error) {
    // The SDK received the request but never responded, so the money may have been moved.
    if (error instanceof QuorvelError && error.name === errorNames.APIFailed) return 'PENDING';
    throw error;
  }
}

interface MovementBody {
  accountReferenceId: string;
  /** Amount in rupees with two decimals: "250.00". */
  amount: string;
}

export const initUpiLiteTopUp = (body: MovementBody) => move(getUpiLiteTopUpPayload({ ...body }));
export const initUpiLiteWithdraw = (body: MovementBody) => move(getWithDrawUpiLitePayload({ ...body }));

/** Closes the UPI Lite wallet and moves its balance back to the bank account. */
export const initUpiAccountDeregistration = (body: { accountReferenceId: string }) =>
  move(getAccountDeregisterPayload(body));
