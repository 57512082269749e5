import { endpoints } from '../core/requests/endpoints';
import { handlerOf } from './handlers';

/** Longest first, since an address may begin with another one. */
const addresses = Object.entries(endpoints)
  .map(([key, path]) => ({ key, path: path.replace(/\/$/, '') }))
  .sort((a, b) => b.path.length - a.path.length);

/** The key of the endpoint table behind a request's path, and what the app wrote after its address. */
export function endpointOf(path: string, method: string): { key: string; tail: string } | undefined {
  const found = addresses.filter((each) => path === each.path || path.startsWith(`${each.path}/`));
  if (found.length === 0) return undefined;
  // Some keys share an address.
  const same = found.filter((each) => each.path === found[0].path);
  const { key } = same.find((each) => handlerOf(each.key, method)) ?? same[0];
  return { key, tail: decodeURIComponent(path.slice(found[0].path.length + 1)) };
}
