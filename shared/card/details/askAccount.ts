import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';

/**
 * Fetches the status of the customer's account and its cards. With the header "network-mode", the response contains the
 * full details of the card with that network.
 */
export const askAccount = <Valid>(options: RequestOptions<Valid>): Promise<Valid> =>
  new APIService(API_URLS.cardStatus, options).sendRequest();
