import { endpoints } from './endpoints';

// Sorts the longest paths first, because a path can be the start of another path.
const paths = Object.values(endpoints).sort((a, b) => b.length - a.length);

/**
 * Returns the endpoint of a URL for logs and errors, such as "/v1/store/address/get". Leaves out the query and appended
 * path parameters, because they can contain customer data.
 */
export function endPointOf(url: string, prefix: string): string {
  const [address] = url.split(/[?#]/, 1);
  const path = address.slice(Math.max(0, address.indexOf('/quorvel/')));
  const known =
    paths.find((each) => path === each || path.startsWith(each.endsWith('/') ? each : `${each}/`)) ?? path;
  return known.startsWith(prefix) ? known.slice(prefix.length - 1) : known;
}
