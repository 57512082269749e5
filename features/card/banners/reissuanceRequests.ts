/*
 * Sends the three requests for replacing a card: what is offered, where it would be delivered, and
 * the order itself. All of them go through one function that reads the session and product at the
 * moment of the call. Callers get the plain `Response`, so they have to check the status
 * themselves.
 */
import { API_URLS } from '../../../core/requests/API_URLS';
import { jsonHeaders } from '../../../core/requests/getHeaders';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { fetchWithTimeout } from '../../../platform/fetchWithTimeout';

/** A new card in place of the old one. */
export interface Reissuance {
  type?: string;
  isMetalUpgrade?: boolean;
  /** What the deposit still lacks. */
  deficitAmount?: number;
  refNum?: string;
}

/** The service behind these takes no other headers. */
function send(url: string, method: 'GET' | 'POST', body?: object): Promise<Response> {
  // Missing values are sent as empty strings; without the fallback, `String(undefined)` would send
  // the word "undefined" as the tenant.
  const headers = {
    ...jsonHeaders,
    'authorization-info': authSession.sessionId ?? '',
    'product-code': GLOBAL_DATA.product ?? '',
    'tenant-id': String(GLOBAL_DATA.tenantId ?? ''),
  };
  return fetchWithTimeout(url, { method, headers, ...(body ? { body: JSON.stringify(body) } : {}) });
}

export const reissuanceRequests = {
  getReissuance: () => send(API_URLS.getReissuance, 'GET'),
  getDeliveryAddress: () => send(API_URLS.get_card_delivery_address, 'GET'),
  // Without a reference number the body is `{}`, because `JSON.stringify` drops undefined values.
  postReissuance: (refNum?: string) => send(API_URLS.postReissuance, 'POST', { refNum }),
};
