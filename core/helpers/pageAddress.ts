const read = (address: string): URL | null => (URL.canParse(address) ? new URL(address) : null);

/**
 * Returns true if the page `address` belongs to the URL `place`: the host is the same or a subdomain, and the path
 * begins with the path of `place`. Don't use `address.includes(place)` instead, because another website can contain
 * `place` in its query.
 */
export function isWithin(place: string, address: string): boolean {
  const page = read(address);
  const end = read(place);
  if (!page || !end) return false;
  const isSameHost = page.host === end.host || page.host.endsWith(`.${end.host}`);
  return isSameHost && page.pathname.startsWith(end.pathname);
}

/**
 * Returns the given query parameters of a URL, without decoding them. If a parameter is repeated, the last value
 * counts.
 */
export function getUrlParams<Name extends string>({
  url,
  queries,
}: {
  url: string;
  queries: readonly Name[];
}): Partial<Record<Name, string>> {
  const all = new Map(Array.from(url.matchAll(/[?&]([^=#]+)=([^&#]*)/g), ([, name, value]) => [name, value]));
  const wanted = queries.flatMap((name) => (all.has(name) ? [[name, all.get(name)]] : []));
  return Object.fromEntries(wanted);
}
