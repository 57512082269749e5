import { countRequest } from '../decision/bureauCounts';
import { createDraft } from './drafts';

interface Question {
  data: Record<string, unknown> | null;
  calledFrom?: string;
  /** Time when the credit bureau asked the question, in milliseconds. */
  time: number;
  /** True if the credit bureau asked the question because the applicant had requested the credit report again. */
  isRetry: boolean;
  /** Number of wrong OTPs that the applicant has entered. */
  wrongOtps: number;
}

const none: Question = { data: null, calledFrom: undefined, time: 0, isRetry: false, wrongOtps: 0 };
/**
 * Question of the credit bureau. It is stored on the phone, because many applicants leave the app to look up the OTP or
 * another phone number.
 */
const question = createDraft<Question>('bureauQuestion', none);
const OTP_VALIDITY_MS = 10 * 60 * 1000;
const MAX_WRONG_OTPS = 3;

export function storeQuestion(data: Record<string, unknown>, calledFrom?: string): void {
  // If the same question is stored again, keeps the time when the credit bureau asked the question.
  if (data !== question.get().data) question.keep({ ...none, data, calledFrom, time: Date.now() });
}

/**
 * Call this function if a retry of the credit report leads to a question of the credit bureau. The retry is then only
 * counted after the applicant has answered the question.
 */
export const countWhenAnswered = (): void => question.keep({ isRetry: true });

/**
 * Returns the credit bureau's question that the applicant hasn't answered yet, for example after a restart of the app.
 * Undefined if there is no such question or it has expired.
 */
export function openQuestion(): { data: Record<string, unknown>; calledFrom?: string } | undefined {
  const { data, calledFrom, time } = question.get();
  return data && Date.now() - time < OTP_VALIDITY_MS ? { data, calledFrom } : undefined;
}

/** Removes the credit bureau's question. Call this function if the applicant can't or doesn't want to answer it. */
export const dropQuestion = (): void => question.keep(none);

/**
 * If the credit bureau's question came from a retry of the credit report, counts this retry. Unlike `endQuestion`,
 * doesn't remove the question.
 */
async function countRetry(): Promise<void> {
  if (!question.get().isRetry) return;
  question.keep({ isRetry: false });
  await countRequest('cibilRetryCount');
}

/**
 * Removes the credit bureau's question after the applicant has answered it. If the question came from a retry of the
 * credit report, also counts this retry.
 */
export async function endQuestion(): Promise<void> {
  const counted = countRetry();
  dropQuestion();
  await counted;
}

/**
 * Call this function if the credit bureau doesn't accept an OTP. The applicant can then enter another OTP, even after a
 * restart of the app. The third wrong OTP removes the question, so that the applicant can request the credit report
 * again instead, and gets a new OTP.
 */
export async function countWrongOtp(): Promise<void> {
  const wrongOtps = question.get().wrongOtps + 1;
  question.keep({ wrongOtps });
  await (wrongOtps < MAX_WRONG_OTPS ? countRetry() : endQuestion());
}
