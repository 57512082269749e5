import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { EndpointKey } from '../../../core/requests/endpoints';
import { readAnswer } from '../../../core/requests/readAnswer';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { settings } from '../../../core/settings';
import { fetchWithTimeout } from '../../../platform/fetchWithTimeout';
import { os } from '../../../platform/os';
import { keepPspToken, type PspToken, readPspToken } from '../../../shared/upi/pspItems';

// The older UPI service has its own part of the backend, with its own access tokens.

/** Device id in requests to the older UPI service. All phones send the same id. */
export const pspDevice = { deviceId: settings.psp.deviceId };
export const pspPayer = { ...pspDevice, deviceOs: os.name, ipAddr: settings.psp.ipAddress };

export interface PspAnswer {
  /**
   * HTTP status, or the reason why there is no response. NOT_SENT: the request wasn't sent. SIGNED_OUT: the customer
   * must log in again before requests can be sent. LOST: the request was sent, but its result is unknown.
   */
  status: number | 'NOT_SENT' | 'SIGNED_OUT' | 'LOST';
  data?: unknown;
}

async function send(key: EndpointKey, method: string, body: object, token?: string): Promise<PspAnswer> {
  const headers = {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    ...(token && { Authorization: `Bearer ${token}` }),
  };
  try {
    const response = await fetchWithTimeout(API_URLS[key], { method, headers, body: JSON.stringify(body) });
    return { status: response.status, data: await readAnswer(response, response.ok) };
  } catch {
    return { status: 'LOST' };
  }
}

type NotRenewed = 'NOT_SENT' | 'SIGNED_OUT';
let renewing: Promise<PspToken | NotRenewed> | undefined;

/**
 * Renews the access token once for all requests that were refused with the old token, because a refresh token works
 * only once.
 */
function getNewAccessToken(refused: PspToken) {
  renewing ??= renew(refused)
    .catch(() => 'NOT_SENT' as const)
    .finally(() => {
      renewing = undefined;
    });
  return renewing;
}

async function renew(refused: PspToken): Promise<PspToken | NotRenewed> {
  const isHeld = (held?: PspToken) => held?.access_token === refused.access_token;
  const held = await readPspToken();
  if (!isHeld(held)) return held ?? 'NOT_SENT';

  // Stores the old token again, to test the phone's storage before the refresh token is used up. If the storage didn't
  // work, the new token would be lost.
  await keepPspToken(refused);
  const { refresh_token } = refused;
  // The response to this request is stored even after a logout. The backend accepts each refresh token only once, so
  // the customer needs the new token at the next login.
  const { status, data } = await send('refreshToken', 'POST', { refresh_token, grant_type: 'refresh_token' });
  if (status === 'LOST') return 'NOT_SENT';
  const accessToken = stringAt('access_token', data);
  if (status !== 200 || !accessToken) return 'SIGNED_OUT';
  const renewed = {
    ...refused,
    access_token: accessToken,
    refresh_token: stringAt('refresh_token', data) ?? refresh_token,
  };
  // Doesn't store the new token if another customer has logged in meanwhile.
  if (!isHeld(await readPspToken())) return 'NOT_SENT';
  await keepPspToken(renewed);
  return renewed;
}

/**
 * Sends a request to the older UPI service. If the access token has expired, renews it and sends the request again.
 * Never rejects.
 */
export async function askPsp(key: EndpointKey, body: object, method = 'POST'): Promise<PspAnswer> {
  const token = await readPspToken();
  if (!token) return { status: 'NOT_SENT' };
  const answer = await dropAfterSignOut(send(key, method, body, token.access_token));
  if (answer.status !== 401) return answer;
  const renewed = await dropAfterSignOut(getNewAccessToken(token));
  if (typeof renewed === 'string') return { status: renewed };
  return dropAfterSignOut(send(key, method, body, renewed.access_token));
}
