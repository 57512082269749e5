import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

/**
 * Creates the request for the last bill and all earlier bills. Pass `customHeaders` to request the bills of another
 * card.
 */
export const askBillSummary = <Valid>(
  options: Pick<RequestOptions<Valid>, 'validator' | 'customHeaders'>,
): APIService<Valid> => new APIService(API_URLS.customerBillSummary, options);
