import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';

/** Tells the company that the customer is still there. Answers the status: with 200 the session lives. */
export const keepSession = async (): Promise<number> =>
  (await apiFetchInstance(API_URLS.keepSessionAlive, 'GET')).status;
