import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey } from '../../../core/helpers/lookups';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { fetchWithTimeout } from '../../../core/requests/fetchWithTimeout';
import { authSession } from '../../../core/session/authSession';

/** An answer that the router can't go on with. The error page offers to report the backend's message. */
export class UnexpectedAnswer extends Error {
  constructor(
    status: number,
    readonly errorCode?: string,
  ) {
    super(`Unexpected answer ${status}`);
  }
}

/** A KYC that only the support can take further. */
export class KycStuck extends Error {}

export const sessionExpired = () =>
  createQuorvelError('Session expired in StatusScreen', services.Default, errorNames.SessionExpired);

/** An unreadable body says nothing. */
export const bodyOf = (response: Response): Promise<unknown> => response.json().catch(() => null);

/** The error to throw for a status that no screen belongs to. */
export async function failureOf(response: Response): Promise<Error> {
  if (response.status === 401) return sessionExpired();
  const message = checkForKey('message', await bodyOf(response), true);
  return new UnexpectedAnswer(response.status, message ? String(message) : undefined);
}

/** The answer of a request that has one good outcome. */
export async function read<T extends object>(url: string): Promise<Partial<T>> {
  const response = await apiFetchInstance(url, 'GET');
  if (response.status !== 200) throw await failureOf(response);
  return ((await bodyOf(response)) ?? {}) as Partial<T>; // Readers take any field for missing.
}

/** For requests that must name no product. */
export const fetchForSession = (url: string, init: { method?: string; body?: string } = {}) =>
  fetchWithTimeout(url, {
    ...init,
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      'authorization-info': authSession.sessionId ?? '',
    },
  });
