const read = (address: string): URL | null => (URL.canParse(address) ? new URL(address) : null);

/**
 * Whether a page lies at that place: on its host or one below it, and under its path. A page may carry the place's
 * address in its own query, so looking for the text isn't enough.
 */
export function isWithin(place: string, address: string): boolean {
  const page = read(address);
  const end = read(place);
  if (!page || !end) return false;
  const isSameHost = page.host === end.host || page.host.endsWith(`.${end.host}`);
  return isSameHost && page.pathname.startsWith(end.pathname);
}

/** The named values of an address, undecoded, as they stand in it; a later one replaces an earlier one of its name. */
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
