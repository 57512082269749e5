import type { createQuery } from './createQuery';

export type AnyQuery = Pick<
  ReturnType<typeof createQuery>,
  'invalidate' | 'getData' | 'fetchIfNeeded' | 'needsFetch' | 'isStale' | 'revalidate'
>;

/**
 * Invalidates queries after a change and fetches those that have data, so that visible pages update. The other queries
 * are fetched when a page needs them.
 */
export function refetchQueries(queries: readonly AnyQuery[]): void {
  // Invalidates all queries first, because a query can use the data of another query.
  for (const query of queries) query.invalidate();
  for (const query of queries) if (query.getData() !== undefined) query.fetchIfNeeded();
}

/**
 * Refreshes data that can change outside the app, if the data is older than a minute. Begins with the queries in
 * `first`. The other queries are only fetched if the data of `first` has changed, or if they were invalidated, for
 * example by a push notification.
 */
export async function refetchStaleQueries(
  queries: readonly AnyQuery[],
  first: readonly AnyQuery[] = queries,
): Promise<void> {
  const known = queries.filter((query) => query.getData() !== undefined);
  const knownFirst = known.filter((query) => first.includes(query));
  const checked = knownFirst.length > 0 ? knownFirst : known;
  const isDue = (query: AnyQuery) => query.isStale() && (checked.includes(query) || query.needsFetch());
  if (!known.some(isDue)) return;
  const read = () => JSON.stringify(checked.map((query) => query.getData()));
  const before = read();
  await Promise.all(checked.map((query) => query.revalidate()));
  const hasChanged = read() !== before;
  for (const query of known)
    if (!checked.includes(query) && (hasChanged || query.needsFetch())) query.revalidate();
}
