import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';

/** Returns the status: 200 when the backend can work with the PAN, 422 when there is none like it. */
export const sendPan = async (pan: string): Promise<number> =>
  (await apiFetchInstance(API_URLS.applicationPan, 'POST', { pan })).status;
