import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

/** Ends the session at the backend; on the phone `endSession` does. */
export const sendLogOut = (): Promise<unknown> =>
  new APIService(API_URLS.logOut, { method: 'DELETE', successResp: [202] }).sendRequest();
