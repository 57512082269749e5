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

/** The SDK's words for a customer who left its page. */
const leavings: readonly unknown[] = ['USER_ABORTED', 'BACKPRESS', 'Exit'];

/** What a failure of the SDK carries in `data`. */
interface SdkFailure {
  errorCode?: string;
  errorMessage?: string;
  /** The bank's own words, for a PIN that couldn't be set. */
  gatewayResponseMessage?: string;
}

/** Tells the failure of an answer; nothing for one that succeeded. */
export function failureOf({
  error,
  errorCode,
  errorMessage,
  payload = {},
}: SdkEvent): QuorvelError | undefined {
  const hasLeft = leavings.includes(payload.status);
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
  leavings.includes(checkInNested('data.errorMessage', error, true));

/** The SDK had the request and can't say what became of it. */
export const isUnclear = (error: unknown): boolean =>
  !wasNotSent(error) &&
  (stringAt('data.errorCode', error) === sdkEnums.errorCodes.FAILURE ||
    !stringAt('data.errorMessage', error));

/** For every failure of UPI that the customer should hear of: leaving the SDK's page is none. */
export function showUpiErrorToast(error: unknown): void {
  if (hasLeftSdk(error) || isSessionExpired(error)) return;
  toast.show(stringAt('data.errorMessage', error) ?? 'Something went wrong! Please try again', 'long');
}

interface SdkOptions {
  isPayment?: boolean;
  /** Aborted by a page that is left: what the SDK hasn't got by then never opens. */
  signal?: AbortSignal;
}

/** The customer was gone before the SDK had anything. */
export const leftBefore = () =>
  createQuorvelUPIError('The page was left', errorNames.LogicFailed, { errorMessage: leavings[0] });

/**
 * Hands a prepared request to the SDK and answers what `read` makes of the whole answer. After the end of the session
 * it never settles.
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

/** The same for a caller who needs what the answer holds; one that failed rejects. */
export const runOnSdk = <Answer>(
  prepared: Promise<SdkRequest>,
  read: (payload: SdkPayload, event: SdkEvent) => Answer,
): Promise<Answer> =>
  askSdk(prepared, (event) => {
    const failure = failureOf(event);
    if (failure) throw failure;
    return read(event.payload ?? {}, event);
  });
