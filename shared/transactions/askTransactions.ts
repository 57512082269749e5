import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

/** The purchases and payments between two days, "2026-03-01". The headers may name an old card. */
export const askTransactions = <Valid>(
  span: { startDate: string; endDate: string },
  options: Pick<RequestOptions<Valid>, 'validator' | 'customHeaders'>,
): APIService<Valid> =>
  new APIService(API_URLS.transactions_v2, { pathParams: '/list', queryParams: span, ...options });
