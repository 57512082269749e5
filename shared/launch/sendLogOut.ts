import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

/** Ends the session in the backend only. Call `endSession` to end it on the phone. */
export const sendLogOut = (): Promise<unknown> =>
  new APIService(API_URLS.logOut, { method: 'DELETE', successResp: [202] }).sendRequest();
