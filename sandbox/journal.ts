/**
 * Request that the simulated backend has received. Tests can read these requests, but the sandbox never prints them,
 * because they may contain secrets.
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

/** Response that a test has planned for the next request to the endpoint `key`. */
export interface PlannedAnswer {
  key: string;
  /**
   * HTTP status of the response. 0 closes the connection without a response. If the status is undefined, the backend
   * sends its normal response after `delayMs`.
   */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  delayMs?: number;
  /** If true, the backend processes the request, but closes the connection without a response. */
  isLost?: boolean;
  /**
   * Time after which the backend processes the request, in milliseconds. If this time is set, the connection is closed
   * immediately, without a response.
   */
  bookedAfterMs?: number;
  /**
   * If true, the backend processes the request twice and returns the second response. This simulates a phone or browser
   * that repeats a request after the connection was lost.
   */
  isRepeated?: boolean;
  /** Number of requests that get this response. The default is 1. */
  times?: number;
}

const MAX_ENTRIES = 1000;

let entries: JournalEntry[] = [];
let planned: (PlannedAnswer & { times: number })[] = [];

export function logRequest(entry: JournalEntry): void {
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
