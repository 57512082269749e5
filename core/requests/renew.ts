import type { createReading } from './createReading';

export type AnyReading = Pick<ReturnType<typeof createReading>, 'markOld' | 'known' | 'refresh'>;

/** After a change that the customer may not wait for: the pages in front show it, the others once they are opened. */
export function renew(readings: readonly AnyReading[]): void {
  // First all: one may take its answer from another.
  for (const reading of readings) reading.markOld();
  for (const reading of readings) if (reading.known() !== undefined) reading.refresh();
}
