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
  /** The network of the card that the request is about. */
  networkMode?: Value;
}

const isGiven = (value: Value | undefined) => value !== undefined && value !== null && value !== '';
/** An unset value goes out empty: "null" as text would mean something to the backend. */
const textOf = (...values: (Value | undefined)[]) => String(values.find(isGiven) ?? '');

/** For a request that tells nothing of whoever sends it. */
export const jsonHeaders = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  // Without this header Android writes responses to a file, such as the card's number and CVV.
  'Cache-Control': 'no-store',
};

/** The headers of a signed-in request that does not go through `APIService`. */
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
