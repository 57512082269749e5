import { accountsBalances } from '../balances/trackedAccounts';
import type { LinkedAccount } from '../finvu/SessionData';

/** The accounts whose balances the customer doesn't follow yet. Where that can't be read they are asked about all. */
export async function unfollowed(accounts: readonly LinkedAccount[]): Promise<LinkedAccount[]> {
  const followed = await accountsBalances.refetch().catch(() => []);
  const references = new Set(followed.map(({ linkedRefNumber }) => linkedRefNumber));
  return accounts.filter(({ accRefNumber }) => !accRefNumber || !references.has(accRefNumber));
}
