import { API_URLS } from '../../core/requests/API_URLS';
import { apiFetchInstance } from '../../core/requests/apiFetchInstance';

/** Names the friend who has invited the customer. Returns whether the backend has taken it. */
export const sendReferral = async (referral: object): Promise<boolean> =>
  (await apiFetchInstance(API_URLS.referralUser, 'POST', referral)).status === 200;
