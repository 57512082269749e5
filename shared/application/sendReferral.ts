import { API_URLS } from '../../core/requests/API_URLS';
import { apiFetchInstance } from '../../core/requests/apiFetchInstance';

/**
 * Reports to the backend that a friend has referred the customer. Returns true if the backend has accepted the
 * referral.
 */
export const sendReferral = async (referral: object): Promise<boolean> =>
  (await apiFetchInstance(API_URLS.referralUser, 'POST', referral)).status === 200;
