import { dayInIndia, formatDate } from '../../core/helpers/dates';
import { getStoredValue, setStoredValue } from './storedValue';

/** Number of today's requests for a report from each credit bureau. The counts are stored on the phone. */
export interface BureauCounts {
  cibilRetryCount: number;
  experianRetryCount: number;
}
export type BureauCount = keyof BureauCounts;

export const BUREAU_COUNTS: readonly BureauCount[] = ['cibilRetryCount', 'experianRetryCount'];

const today = () => formatDate(dayInIndia(), 'YYYY-MM-DD');

async function read(key: BureauCount): Promise<number> {
  const [count, day] = (await getStoredValue(key))?.split(' ') ?? [];
  return day === today() ? Number.parseInt(count, 10) || 0 : 0;
}

export async function getRetryCount(): Promise<BureauCounts> {
  const [cibilRetryCount, experianRetryCount] = await Promise.all(BUREAU_COUNTS.map(read));
  return { cibilRetryCount, experianRetryCount };
}

/**
 * Stores a count with the current day in India, for example "1 2026-12-26". The count must come first, because older
 * versions of the app only read the number at the start of the text.
 */
export const keepRetryCount = (key: BureauCount, count: number) => setStoredValue(key, `${count} ${today()}`);

/** Counts a request to a credit bureau. Returns the number of today's requests, including this one. */
export async function countRequest(key: BureauCount): Promise<number> {
  const count = (await read(key)) + 1;
  await keepRetryCount(key, count);
  return count;
}
