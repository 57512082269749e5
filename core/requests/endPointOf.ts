import { endpoints } from './endpoints';

// Longest first, since an address may begin with another one.
const paths = Object.values(endpoints).sort((a, b) => b.length - a.length);

/**
 * A request's name for logs and errors ("/v1/store/address/get"). What a caller appends to an address may
 * name a customer or a card, and a query anything at all: neither is part of it.
 */
export function endPointOf(url: string, prefix: string): string {
  const [address] = url.split(/[?#]/, 1);
  const path = address.slice(Math.max(0, address.indexOf('/quorvel/')));
  const known =
    paths.find((each) => path === each || path.startsWith(each.endsWith('/') ? each : `${each}/`)) ?? path;
  return known.startsWith(prefix) ? known.slice(prefix.length - 1) : known;
}
