import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';

/** The last bill, and all before it. The headers may name an old card. */
export const askBillSummary = <Valid>(
  options: Pick<RequestOptions<Valid>, 'validator' | 'customHeaders'>,
): APIService<Valid> => new APIService(API_URLS.customerBillSummary, options);
