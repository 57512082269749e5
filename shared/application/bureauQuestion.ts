import { getRetryCount, keepRetryCount } from '../decision/bureauCounts';
import { createDraft } from './drafts';

interface Question {
  data: Record<string, unknown> | null;
  calledFrom?: string;
  /** When the bureau asked. */
  time: number;
  /** The applicant had asked for the report once more. */
  isRetry: boolean;
}

const none: Question = { data: null, calledFrom: undefined, time: 0, isRetry: false };
/** For the answer many leave the app: to the code in their messages, or to another number in their contacts. */
const question = createDraft<Question>('bureauQuestion', none);
/** As long as a code holds. */
const HOLDS = 10 * 60 * 1000;

export function keepQuestion(data: Record<string, unknown>, calledFrom?: string): void {
  // One that is asked again is as old as before.
  if (data !== question.get().data) question.keep({ data, calledFrom, time: Date.now(), isRetry: false });
}

/** The question has come by a "Retry", of which an applicant has few: it counts once the bureau has the answer. */
export const countWhenAnswered = (): void => question.keep({ isRetry: true });

/**
 * What the bureau still waits for: an applicant who was led away from the question, or whose phone has ended the app, gets
 * it again.
 */
export function openQuestion(): { data: Record<string, unknown>; calledFrom?: string } | undefined {
  const { data, calledFrom, time } = question.get();
  return data && Date.now() - time < HOLDS ? { data, calledFrom } : undefined;
}

/** The applicant doesn't want to answer, or can't. */
export const dropQuestion = (): void => question.keep(none);

/** Counts the "Retry" that led to the question, once. The question stays open. */
export async function countRetry(): Promise<void> {
  if (!question.get().isRetry) return;
  question.keep({ isRetry: false });
  await keepRetryCount('cibilRetryCount', (await getRetryCount()).cibilRetryCount + 1);
}

/** The bureau has the applicant's answer, and takes no other one. */
export async function endQuestion(): Promise<void> {
  const counted = countRetry();
  dropQuestion();
  await counted;
}
