/**
 * Request that the backend has received. Tests can read it, but it is never printed, because it may contain secrets.
 */
export interface JournalEntry {
  time: string;
  key: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

/** Planned response to the next request for a key. */
export interface PlannedAnswer {
  key: string;
  /**
   * Status of the response. 0 breaks the connection without a response. If undefined, the backend responds normally
   * after the delay.
   */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  delayMs?: number;
  /** The backend processes the request, but the connection breaks before the response. */
  isLost?: boolean;
  /** The connection breaks immediately, and the backend processes the request after this time in milliseconds. */
  bookedAfterMs?: number;
  /**
   * The backend processes the request twice, and the second response is returned. Phones and browsers may repeat a
   * request after a broken connection.
   */
  isRepeated?: boolean;
  /** Number of requests that get this response. The default is 1. */
  times?: number;
}

const MAX_ENTRIES = 1000;

let entries: JournalEntry[] = [];
let planned: (PlannedAnswer & { times: number })[] = [];

export function writeDown(entry: JournalEntry): void {
  entries.push(entry);
  if (entries.length > MAX_ENTRIES) entries.shift();
}

export const journal = (key?: string): JournalEntry[] => entries.filter((entry) => !key || entry.key === key);

export function clearJournal(): void {
  entries = [];
}

export function planAnswer(answer: PlannedAnswer): void {
  planned.push({ times: 1, ...answer });
}

export function takePlannedAnswer(key: string): PlannedAnswer | undefined {
  const answer = planned.find((each) => each.key === key);
  if (answer && --answer.times === 0) planned = planned.filter((each) => each !== answer);
  return answer;
}

export function forgetPlans(): void {
  planned = [];
}
