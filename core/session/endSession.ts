import { crashReports } from '../../platform/crashReports';
import { authSession } from './authSession';

const resets = new Set<() => void>();

/** Everything that keeps something of the signed-in customer in memory registers how to forget it. */
export function onSessionEnd(reset: () => void): void {
  resets.add(reset);
}

/** Signs out and leaves the memory of a new process: the next customer sees nothing of this one. */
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
