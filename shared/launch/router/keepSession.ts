import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';

/** Extends the session in the backend. Resolves to the HTTP status: 200 if the session is active. */
export const keepSession = async (): Promise<number> =>
  (await apiFetchInstance(API_URLS.keepSessionAlive, 'GET')).status;
