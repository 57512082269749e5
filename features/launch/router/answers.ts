import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { jsonHeaders } from '../../../core/requests/getHeaders';
import { authSession } from '../../../core/session/authSession';
import { duringSession } from '../../../core/session/duringSession';
import { fetchWithTimeout } from '../../../platform/fetchWithTimeout';
import { fieldsOf } from '../sendOpenRequest';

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

/** The record in an answer, an empty one where there is none: readers take any of its fields for missing. */
export const recordOf = async <T extends object>(response: Response): Promise<Partial<T>> =>
  (await fieldsOf(response)) as Partial<T>; // Which record an address answers is settled with the backend.

/** The error to throw for a status that no screen belongs to. */
export async function failureOf(response: Response): Promise<Error> {
  if (response.status === 401) return sessionExpired();
  const { message } = await fieldsOf(response);
  return new UnexpectedAnswer(response.status, message ? String(message) : undefined);
}

/** The answer of a request that has one good outcome. */
export async function read<T extends object>(url: string): Promise<Partial<T>> {
  const response = await apiFetchInstance(url, 'GET');
  if (response.status !== 200) throw await failureOf(response);
  return recordOf(response);
}

/** For requests that must name no product. */
export const fetchForSession = (url: string, init: { method?: string; body?: string } = {}) =>
  duringSession(
    fetchWithTimeout(url, {
      ...init,
      headers: { ...jsonHeaders, 'authorization-info': authSession.sessionId ?? '' },
    }),
  );
