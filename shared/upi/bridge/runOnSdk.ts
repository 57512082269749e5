import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, type QuorvelError } from '../../../core/errors/QuorvelError';
import { checkInNested, stringAt } from '../../../core/helpers/lookups';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { toast } from '../../../platform/toast';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import { wasNotSent } from '../../paymentSdk/SdkRequests';
import {
  readSdkEvent,
  type SdkEvent,
  type SdkPayload,
  type SdkRequest,
  sdkEnums,
} from '../../paymentSdk/sdkMessages';
import { initUpiSdk } from './initUpiSdk';

/** Values that the SDK returns if the customer left its page. */
const exitStatuses: readonly unknown[] = ['USER_ABORTED', 'BACKPRESS', 'Exit'];

/** Field `data` of the error that `failureOf` returns. */
interface SdkFailure {
  errorCode?: string;
  errorMessage?: string;
  /** Error message of the bank if the UPI PIN couldn't be set. */
  gatewayResponseMessage?: string;
}

/** Returns the error in a response of the SDK, or undefined if the request succeeded. */
export function failureOf({
  error,
  errorCode,
  errorMessage,
  payload = {},
}: SdkEvent): QuorvelError | undefined {
  const hasLeft = exitStatuses.includes(payload.status);
  if (!error && !hasLeft) return undefined;
  const data: SdkFailure = {
    errorCode: errorCode ?? payload.errorCode,
    errorMessage: hasLeft ? payload.status : (errorMessage ?? stringAt('errorDescription', payload)),
    gatewayResponseMessage: stringAt('gatewayResponseMessage', payload),
  };
  const message = data.errorMessage ?? data.errorCode ?? 'The SDK failed';
  return createQuorvelUPIError(message, errorNames.UnknownValue, data);
}

export const hasLeftSdk = (error: unknown): boolean =>
  exitStatuses.includes(checkInNested('data.errorMessage', error, true));

/** Returns true if the SDK received the request but the result is unknown. */
export const isUnclear = (error: unknown): boolean =>
  !wasNotSent(error) &&
  (stringAt('data.errorCode', error) === sdkEnums.errorCodes.FAILURE ||
    !stringAt('data.errorMessage', error));

/** Shows a toast for a UPI error. Shows nothing if the customer left the SDK's page or if the session has expired. */
export function showUpiErrorToast(error: unknown): void {
  if (hasLeftSdk(error) || isSessionExpired(error)) return;
  toast.show(stringAt('data.errorMessage', error) ?? 'Something went wrong! Please try again', 'long');
}

interface SdkOptions {
  isPayment?: boolean;
  /** Cancels the request if the customer leaves the page before the SDK has received the request. */
  signal?: AbortSignal;
}

/** Returns the error for a customer who left the page before the SDK received the request. */
export const leftBefore = () =>
  createQuorvelUPIError('The customer has left the page', errorNames.LogicFailed, {
    errorMessage: exitStatuses[0],
  });

/**
 * Sends a prepared request to the SDK, passes the whole response to `read`, and returns the result of `read`. The
 * promise never settles if the customer logs out meanwhile.
 */
export async function askSdk<Answer>(
  prepared: Promise<SdkRequest>,
  read: (event: SdkEvent) => Answer | Promise<Answer>,
  { signal, ...options }: SdkOptions = {},
): Promise<Answer> {
  let answer: SdkEvent = {};
  const [request] = await Promise.all([prepared, initUpiSdk()]);
  if (signal?.aborted) throw leftBefore();
  const sdk = new QuorvelUPISDK();
  signal?.addEventListener('abort', () => sdk.takeBack(request));
  const listener = (text: string) => {
    answer = readSdkEvent(text) ?? {};
  };
  await dropAfterSignOut(sdk.processWithListener(request, listener, options)).catch((error) => {
    throw signal?.aborted && wasNotSent(error) ? leftBefore() : error;
  });
  return read(answer);
}

/** Like `askSdk`, but rejects if the SDK returns an error, and passes the response's payload to `read`. */
export const runOnSdk = <Answer>(
  prepared: Promise<SdkRequest>,
  read: (payload: SdkPayload, event: SdkEvent) => Answer,
): Promise<Answer> =>
  askSdk(prepared, (event) => {
    const failure = failureOf(event);
    if (failure) throw failure;
    return read(event.payload ?? {}, event);
  });
