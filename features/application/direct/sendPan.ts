import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';

/** Sends the PAN to the backend. Returns the HTTP status: 200 if the PAN is accepted, 422 if it doesn't exist. */
export const sendPan = async (pan: string): Promise<number> =>
  (await apiFetchInstance(API_URLS.applicationPan, 'POST', { pan })).status;
