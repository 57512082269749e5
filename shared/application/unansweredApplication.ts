import { serverTime } from '../../core/helpers/serverTime';
import { timeSince } from '../../core/requests/timing';
import { createDraft } from './drafts';

/** Time within which the backend can still receive an application after the connection broke, in milliseconds. */
const ARRIVES_WITHIN_MS = 60_000;

/**
 * Time when the app has sent an application, by the backend's clock. 0 after the response has arrived. The time is
 * stored on the phone, because the applicant may close the app before the response arrives.
 */
const unanswered = createDraft('unansweredApplication', { time: 0 });

/** Call this function when the application is sent, and again if its response gets lost. */
export const markUnanswered = (): void => unanswered.keep({ time: serverTime() });

/** Call this function after every response to the application, even if the backend has refused it. */
export const markAnswered = (): void => unanswered.keep({ time: 0 });

/**
 * Returns true if the backend may still receive an application whose response is missing. Don't ask the applicant to
 * send the application again during this time, because the bank could get two applications.
 */
export function mayApplicationArrive(): boolean {
  // The time can be in the future if the phone's clock was changed while the app was open.
  return Math.abs(timeSince(unanswered.get().time)) < ARRIVES_WITHIN_MS;
}
