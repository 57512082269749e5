import { getStoredValue, setStoredValue } from './storedValue';

/** Number of requests for a report from each credit bureau. The counts are stored on the phone. */
export interface BureauCounts {
  cibilRetryCount: number;
  experianRetryCount: number;
}
export type BureauCount = keyof BureauCounts;

export const BUREAU_COUNTS: readonly BureauCount[] = ['cibilRetryCount', 'experianRetryCount'];

const read = async (key: BureauCount) => Number.parseInt((await getStoredValue(key)) ?? '', 10) || 0;

export async function getRetryCount(): Promise<BureauCounts> {
  const [cibilRetryCount, experianRetryCount] = await Promise.all(BUREAU_COUNTS.map(read));
  return { cibilRetryCount, experianRetryCount };
}

export const keepRetryCount = (key: BureauCount, count: number) => setStoredValue(key, String(count));
