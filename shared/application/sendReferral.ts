import { API_URLS } from '../../core/requests/API_URLS';
import { apiFetchInstance } from '../../core/requests/apiFetchInstance';

/**
 * Sends the data of the friend who has referred the customer to the app. Returns true if the backend has accepted the
 * data.
 */
export const sendReferral = async (referral: object): Promise<boolean> =>
  (await apiFetchInstance(API_URLS.referralUser, 'POST', referral)).status === 200;
