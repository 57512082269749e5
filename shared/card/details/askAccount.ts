import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';

/** Where the customer's account stands, and its cards. With a network in the headers, the card of that one in full. */
export const askAccount = <Valid>(options: RequestOptions<Valid>): Promise<Valid> =>
  new APIService(API_URLS.cardStatus, options).sendRequest();
