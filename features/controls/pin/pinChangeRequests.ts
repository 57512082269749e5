import { required } from '../../../core/errors/basicValidators';
import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';

/** Creates a request that sends, resends or verifies the OTP for a PIN change. */
const createPinChangeRequest = <Valid>(
  url: string,
  { body, ...options }: RequestOptions<Valid> & { body?: object },
) =>
  new APIService(url, {
    ...options,
    body: { processId: GLOBAL_DATA.processId ?? 'null', deviceType: os.name.toUpperCase(), ...body },
  }).sendRequest();

/** Returns a validator that requires the field `name` to be true. */
const confirmed = (name: string) => (answer: unknown) => required(booleanAt(name, answer) || undefined, name);

let newestProcess = {};

/**
 * Starts a PIN change. The backend then sends the OTP. If two calls overlap, only the process id of the newer call is
 * stored.
 */
export async function startPinChange(): Promise<void> {
  const own = {};
  newestProcess = own;
  GLOBAL_DATA.processId = null;
  const processId = await createPinChangeRequest(API_URLS.sendPinChangeOtp, {
    method: 'POST',
    validator: (answer) => required(stringAt('processId', answer), 'processId'),
  });
  if (newestProcess === own) GLOBAL_DATA.processId = processId;
}

export const resendPinChangeOtp = () =>
  createPinChangeRequest(API_URLS.resendPinChangeOtp, { method: 'POST', validator: confirmed('otpSent') });

export const validatePinChangeOtp = (otp: string) =>
  createPinChangeRequest(API_URLS.validatePinChangeOtp, {
    method: 'PUT',
    validator: confirmed('otpVerified'),
    successResp: [201],
    body: { otp },
  });
