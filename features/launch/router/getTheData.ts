/*
 * Loads the account, copies it into the session and runs the operation for its state. The session
 * is filled first, because operations can read from it, as the one for OFFER does.
 */
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { API_URLS } from '../../../core/requests/API_URLS';
import { FdStatus } from '../../fd/FdStatus';
import { type Account, fillSession } from './account';
import { operationFor } from './accountStates';
import { read } from './answers';

/** Asks where the account stands and goes on from there. */
export async function getTheData(navigation: AppNavigator): Promise<void> {
  const account = await read<Account>(API_URLS.cardStatus);
  // Only an absent `subStatus` is skipped; null is passed on.
  if (account.subStatus !== undefined) new FdStatus().setStatus(account.subStatus);
  fillSession(account);
  const operation = operationFor(account);
  if (!operation) throw new Error(`No screen belongs to the account state ${account.status}`);
  await operation(navigation);
}
