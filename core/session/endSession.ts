import { crashReports } from '../../platform/crashReports';
import { authSession } from './authSession';

const resets = new Set<() => void>();

/**
 * Registers a function that resets data in memory when the session ends. Call `onSessionEnd` for all data that belongs
 * to the logged-in customer.
 */
export function onSessionEnd(reset: () => void): void {
  resets.add(reset);
}

/** Logs the customer out and resets all their data in memory, so that the next customer can't see it. */
export function endSession(): void {
  authSession.sessionId = null;
  for (const reset of resets) {
    try {
      reset();
    } catch (error) {
      crashReports.record(`Error in endSession, ${error}`);
    }
  }
}
