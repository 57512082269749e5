import { accountsBalances } from '../balances/trackedAccounts';
import type { LinkedAccount } from '../finvu/SessionData';

/**
 * Returns the accounts that the customer hasn't shared yet. Returns all accounts if the shared accounts can't be
 * loaded.
 */
export async function fetchUnsharedAccounts(accounts: readonly LinkedAccount[]): Promise<LinkedAccount[]> {
  const followed = await accountsBalances.refetch().catch(() => []);
  const references = new Set(followed.map(({ linkedRefNumber }) => linkedRefNumber));
  return accounts.filter(({ accRefNumber }) => !accRefNumber || !references.has(accRefNumber));
}
