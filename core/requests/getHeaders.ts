import { authSession } from '../session/authSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { getVersionInfo } from './getVersionInfo';

type Value = string | number | null;

export interface HeaderOptions {
  sessionId?: string | null;
  product?: Value;
  tenantId?: Value;
  relationship?: Value;
  apiVersion?: Value;
  /** Network of the card that the request is about, such as "RUPAY". */
  networkMode?: Value;
}

const isGiven = (value: Value | undefined) => value !== undefined && value !== null && value !== '';
/**
 * Returns the first value that isn't empty. Missing values are sent as an empty text, because the backend would read
 * "null" as a value.
 */
const textOf = (...values: (Value | undefined)[]) => String(values.find(isGiven) ?? '');

/** Headers for requests without a session or customer data. */
export const jsonHeaders = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  // "no-cache" fetches each response from the backend, because a cached bill could be paid twice. "no-store" keeps
  // Android from caching responses in a file, because they can contain the card number and CVV.
  'Cache-Control': 'no-cache, no-store',
};

/** Returns the headers for requests that are sent without `APIService` while the customer is logged in. */
export function getHeaders(options: HeaderOptions = {}): Record<string, string> {
  const { sessionId, product, tenantId, relationship, apiVersion, networkMode } = options;
  return {
    ...jsonHeaders,
    'authorization-info': textOf(sessionId, authSession.sessionId),
    'product-code': textOf(product, GLOBAL_DATA.product),
    'tenant-id': textOf(tenantId, GLOBAL_DATA.tenantId),
    'relationship-level': textOf(relationship, GLOBAL_DATA.relationshipLevel),
    ...(isGiven(apiVersion) ? { 'api-version': textOf(apiVersion) } : {}),
    ...(isGiven(networkMode) ? { 'network-mode': textOf(networkMode) } : {}),
    ...getVersionInfo(),
  };
}
