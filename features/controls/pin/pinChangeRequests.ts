import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';

/** One of the requests about the code that proves a change of the PIN; answers the value of `key`. */
const createPinChangeRequest = (
  url: string,
  key: string,
  { body, ...options }: Pick<RequestOptions, 'method' | 'successResp'> & { body?: object },
) =>
  new APIService(url, {
    ...options,
    body: { processId: GLOBAL_DATA.processId ?? 'null', deviceType: os.name.toUpperCase(), ...body },
    validator: (answer) => {
      const value = checkForKey(key, answer, true);
      if (value) return value;
      throw createQuorvelError(`${key} is missing`, services.CardDetails, errorNames.ValidatorFailed);
    },
  }).sendRequest();

let newestProcess = {};

/** Starts another process. The customer may have asked for a newer one before this one's answer comes. */
export async function startPinChange(): Promise<void> {
  const own = {};
  newestProcess = own;
  GLOBAL_DATA.processId = null;
  const processId = await createPinChangeRequest(API_URLS.sendPinChangeOtp, 'processId', { method: 'POST' });
  if (newestProcess === own) GLOBAL_DATA.processId = String(processId);
}

export const resendPinChangeOtp = () =>
  createPinChangeRequest(API_URLS.resendPinChangeOtp, 'otpSent', { method: 'POST' });

export const validatePinChangeOtp = (otp: string) =>
  createPinChangeRequest(API_URLS.validatePinChangeOtp, 'otpVerified', {
    method: 'PUT',
    successResp: [201],
    body: { otp },
  });
