import { createRecord } from '../../core/records/createRecord';
import { createDraft } from './drafts';

interface Question {
  data: Record<string, unknown> | null;
  calledFrom?: string;
  /** When the bureau asked. */
  time: number;
}

/** For the answer many leave the app: to the code in their messages, or to another number in their contacts. */
const question = createDraft<Question>('bureauQuestion', { data: null, time: 0 });
const session = createRecord(() => ({ hasAsked: false }));
/** As long as a code holds. */
const HOLDS = 10 * 60 * 1000;

export function keepQuestion(data: Record<string, unknown>, calledFrom?: string): void {
  session.hasAsked = true;
  // The one that was taken up again opens by the same way, and would come back at every start.
  if (data === question.get().data) return;
  question.keep({ data, calledFrom, time: Date.now() });
}

/**
 * The question that was open when the app ended, once: it may also be why somebody closed the app. Who comes back within
 * the same session has answered it.
 */
export function takeQuestion(): { data: Record<string, unknown>; calledFrom?: string } | undefined {
  const { data, calledFrom, time } = question.get();
  question.markSent();
  if (session.hasAsked || !data || Date.now() - time > HOLDS) return undefined;
  session.hasAsked = true;
  return { data, calledFrom };
}
