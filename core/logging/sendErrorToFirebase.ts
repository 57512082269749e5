import { crashReports } from '../../platform/crashReports';
import { showToast } from './showToast';
import { withoutUrlParams } from './withoutUrlParams';

/** Records a failure that the app survived, and tells the customer `userText` when it is given. */
export function sendErrorToFirebase(message: unknown, userText?: string): void {
  try {
    crashReports.record(typeof message === 'string' ? withoutUrlParams(message) : message);
  } catch {
    // Callers are handling a failure already.
  }
  if (userText) showToast(userText);
}
