import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { apiFetchInstance } from '../../../../core/requests/apiFetchInstance';
import { duringSession } from '../../../../core/session/duringSession';
import { useHomeTab } from './useHomeTab';

interface Answer<T> {
  status: number;
  /** The record of a 200. Any of its fields may be missing. */
  data: Partial<T>;
}

async function read<T>(url: string): Promise<Answer<T>> {
  const response = await apiFetchInstance(url, 'GET');
  const body: unknown = response.status === 200 ? response.data : {};
  return { status: response.status, data: (typeof body === 'object' && body ? body : {}) as Partial<T> };
}

/** One GET of the home tab. */
export const readHome = <T>(url: string): Promise<Answer<T>> => duringSession(read<T>(url));

/** Shows the dialog when that is what the status says. */
export function noteExpiry(status: number): boolean {
  if (status === 401) useHomeTab.setState({ showSessionExpiredModal: true });
  return status === 401;
}

/** `failure`: a status or an error. */
export const reportHome = (load: string, failure: unknown): void =>
  sendErrorToFirebase(`Error in ${load} in DashboardHome ${failure}`);
