import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';

/** Logs the error of a background request, which the customer doesn't see. */
export function reportSideLoad(operation: string, error: unknown): void {
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in ${operation} in StatusScreen ${error}`);
}
