import type { createQuery } from './createQuery';

export type AnyQuery = Pick<
  ReturnType<typeof createQuery>,
  'invalidate' | 'getData' | 'fetchIfNeeded' | 'isStale' | 'revalidate'
>;

/** After a change that the customer may not wait for: the pages in front show it, the others once they are opened. */
export function refetchQueries(queries: readonly AnyQuery[]): void {
  // First all: one may take its answer from another.
  for (const query of queries) query.invalidate();
  for (const query of queries) if (query.getData() !== undefined) query.fetchIfNeeded();
}

/**
 * Checks data that also changes without the app, if the data is older than a minute. Fetches the queries of `first`, and
 * the others only if something in `first` has changed.
 */
export async function refetchStaleQueries(
  queries: readonly AnyQuery[],
  first: readonly AnyQuery[] = queries,
): Promise<void> {
  const known = queries.filter((query) => query.getData() !== undefined);
  const knownFirst = known.filter((query) => first.includes(query));
  const checked = knownFirst.length > 0 ? knownFirst : known;
  if (!checked.some((query) => query.isStale())) return;
  const read = () => JSON.stringify(checked.map((query) => query.getData()));
  const before = read();
  await Promise.all(checked.map((query) => query.revalidate()));
  if (read() === before) return;
  for (const query of known) if (!checked.includes(query)) query.revalidate();
}
