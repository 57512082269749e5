import { crashReports } from '../../platform/crashReports';
import { showToast } from './showToast';
import { withoutUrlParams } from './withoutUrlParams';

/** Sends a handled error to the crash reports. If `userText` is given, also shows it in a toast. */
export function sendErrorToFirebase(message: unknown, userText?: string): void {
  try {
    crashReports.record(typeof message === 'string' ? withoutUrlParams(message) : message);
  } catch {
    // Callers are already handling an error, so this function must not throw.
  }
  if (userText) showToast(userText);
}
