import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';

/** For what the router loads or tells beside the way: nobody sees that it failed. */
export function reportSideLoad(operation: string, error: unknown): void {
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in ${operation} in StatusScreen ${error}`);
}
