/** A request that reached the backend, as it came. For tests: nothing of it is ever printed. */
export interface JournalEntry {
  time: string;
  key: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

/** What the backend is told to answer next to a key. */
export interface PlannedAnswer {
  key: string;
  /** 0: none at all, the connection breaks. Left out: the backend's own answer, after the delay. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  delayMs?: number;
  /** The backend does what it was asked, and the connection breaks before its answer. */
  isLost?: boolean;
  /** The connection breaks, and the backend does what it was asked so many milliseconds later. */
  bookedAfterMs?: number;
  /** The request arrives twice, as phones and browsers send one again when the line breaks: the second answer counts. */
  isRepeated?: boolean;
  /** How often; once where nothing is said. */
  times?: number;
}

const KEPT = 1000;

let entries: JournalEntry[] = [];
let planned: (PlannedAnswer & { times: number })[] = [];

export function writeDown(entry: JournalEntry): void {
  entries.push(entry);
  if (entries.length > KEPT) entries.shift();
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
