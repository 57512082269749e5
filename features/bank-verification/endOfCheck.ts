/** A check of somebody's income that has begun. */
export interface IncomeCheck {
  /** The service's page. */
  url: string;
  txnId: string;
}

const hostOf = (url: string): URL | null => (URL.canParse(url) ? new URL(url) : null);

/** The pairs of a query as they stand in the address; a later one replaces an earlier one of its name. */
const pairsIn = (url: string) =>
  Object.fromEntries(Array.from(url.matchAll(/[?&]([^=#]+)=([^&#]*)/g), ([, name, value]) => [name, value]));

/**
 * Whether the page has led to where checks end, and how this one did. A page may carry that address in its own
 * query, so the host and the beginning of the path count.
 */
export function endOfCheck(
  url: string,
  { url: start, txnId }: IncomeCheck,
  returnUrl: string,
): { isProved: boolean } | null {
  const page = hostOf(url);
  const end = hostOf(returnUrl);
  if (url === start || !page || !end) return null;
  const isThere = page.host === end.host || page.host.endsWith(`.${end.host}`);
  if (!isThere || !page.pathname.startsWith(end.pathname)) return null;
  const said = pairsIn(url);
  return { isProved: said.txnId === txnId && said.status === 'true' };
}
