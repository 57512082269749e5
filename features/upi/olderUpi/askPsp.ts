import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { EndpointKey } from '../../../core/requests/endpoints';
import { readAnswer } from '../../../core/requests/readAnswer';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { settings } from '../../../core/settings';
import { fetchWithTimeout } from '../../../platform/fetchWithTimeout';
import { os } from '../../../platform/os';
import { keepPspToken, type PspToken, readPspToken } from '../../../shared/upi/pspItems';

// The older UPI talks to its own part of the backend, with a token of its own.

/** As this flow has always named its device. */
export const pspDevice = { deviceId: settings.psp.deviceId };
export const pspPayer = { ...pspDevice, deviceOs: os.name, ipAddr: settings.psp.ipAddress };

export interface PspAnswer {
  /**
   * That of the answer, or why there is none. NOT_SENT: the request never went out. SIGNED_OUT: nor will it before a
   * new sign-in. LOST: it went out, and nobody knows what became of it.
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

/** A token buys the next one only once, so a customer who was refused with it gets the same, however late. */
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

  // A phone without space couldn't write the next one either, and then none buys any more.
  await keepPspToken(refused);
  const { refresh_token } = refused;
  // Also for a session that has ended: when its customer comes back, the former token buys nothing.
  const { status, data } = await send('refreshToken', 'POST', { refresh_token, grant_type: 'refresh_token' });
  if (status === 'LOST') return 'NOT_SENT';
  const accessToken = stringAt('access_token', data);
  if (status !== 200 || !accessToken) return 'SIGNED_OUT';
  const renewed = {
    ...refused,
    access_token: accessToken,
    refresh_token: stringAt('refresh_token', data) ?? refresh_token,
  };
  // Meanwhile the phone may have changed hands.
  if (!isHeld(await readPspToken())) return 'NOT_SENT';
  await keepPspToken(renewed);
  return renewed;
}

/** One request, with a new token where the old one has expired. Never rejects. */
export async function askPsp(key: EndpointKey, body: object, method = 'POST'): Promise<PspAnswer> {
  const token = await readPspToken();
  if (!token) return { status: 'NOT_SENT' };
  const answer = await dropAfterSignOut(send(key, method, body, token.access_token));
  if (answer.status !== 401) return answer;
  const renewed = await dropAfterSignOut(getNewAccessToken(token));
  if (typeof renewed === 'string') return { status: renewed };
  return dropAfterSignOut(send(key, method, body, renewed.access_token));
}
