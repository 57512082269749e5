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
 * For what also changes without the app. All that is known is asked for together, so that no page says what another one
 * doesn't.
 */
export function refetchStaleQueries(queries: readonly AnyQuery[]): void {
  const known = queries.filter((query) => query.getData() !== undefined);
  if (known.some((query) => query.isStale())) for (const query of known) query.revalidate();
}
