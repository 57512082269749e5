import type { createReading } from './createReading';

export type AnyReading = Pick<
  ReturnType<typeof createReading>,
  'markOld' | 'known' | 'refresh' | 'isAged' | 'check'
>;

/** After a change that the customer may not wait for: the pages in front show it, the others once they are opened. */
export function renew(readings: readonly AnyReading[]): void {
  // First all: one may take its answer from another.
  for (const reading of readings) reading.markOld();
  for (const reading of readings) if (reading.known() !== undefined) reading.refresh();
}

/**
 * For what also changes without the app. All that is known is asked for together, so that no page says what another one
 * doesn't.
 */
export function renewAged(readings: readonly AnyReading[]): void {
  const known = readings.filter((reading) => reading.known() !== undefined);
  if (known.some((reading) => reading.isAged())) for (const reading of known) reading.check();
}
