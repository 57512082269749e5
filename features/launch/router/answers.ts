import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { recordAt, textAt } from '../../../core/helpers/lookups';
import { type Answer, apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { jsonHeaders } from '../../../core/requests/getHeaders';
import { readAnswer } from '../../../core/requests/readAnswer';
import { authSession } from '../../../core/session/authSession';
import { duringSession } from '../../../core/session/duringSession';
import { fetchWithTimeout } from '../../../platform/fetchWithTimeout';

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
export const recordOf = <T extends object>({ data }: Answer): Partial<T> =>
  (recordAt('', data) ?? {}) as Partial<T>; // Which record an address answers is settled with the backend.

/** The error to throw for a status that no screen belongs to. */
export function failureOf({ status, data }: Answer): Error {
  if (status === 401) return sessionExpired();
  return new UnexpectedAnswer(status, textAt('message', data));
}

/** The answer of a request that has one good outcome. */
export async function read<T extends object>(url: string): Promise<Partial<T>> {
  const response = await apiFetchInstance(url, 'GET');
  if (response.status !== 200) throw failureOf(response);
  return recordOf(response);
}

async function send(url: string, init: { method?: string; body?: string }): Promise<Answer> {
  const headers = { ...jsonHeaders, 'authorization-info': authSession.sessionId ?? '' };
  const response = await fetchWithTimeout(url, { ...init, headers });
  return { status: response.status, data: await readAnswer(response, response.ok) };
}

/** For requests that must name no product. */
export const fetchForSession = (url: string, init: { method?: string; body?: string } = {}) =>
  duringSession(send(url, init));
