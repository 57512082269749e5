import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';

/** Tells the backend that the customer is still there. Returns the status: with 200 the session lives. */
export const keepSession = async (): Promise<number> =>
  (await apiFetchInstance(API_URLS.keepSessionAlive, 'GET')).status;
