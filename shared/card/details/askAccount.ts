import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';

/**
 * Fetches the status of the customer's account and the list of cards. If the request has the header "network-mode", the
 * response contains all details of the card with this network.
 */
export const askAccount = <Valid>(options: RequestOptions<Valid>): Promise<Valid> =>
  new APIService(API_URLS.cardStatus, options).sendRequest();
