import type { UiState } from '../bridge/upiEnums';
import { type AccountChoice, AccountLinking, type AccountOptions } from '../linking/AccountLinking';

interface AccountsAnswer {
  accountsUiState: Extract<UiState, 'CONTENT' | 'ERROR'>;
  vpaAccounts: readonly AccountChoice[];
  /** Initially selected account: the first account of the list. Undefined if the list is empty. */
  selectedAccount?: AccountChoice;
}

/**
 * Returns the linked accounts that a payment may use. Never rejects; `accountsUiState` is "ERROR" if the accounts
 * couldn't be loaded.
 */
export async function getAccounts(options?: AccountOptions): Promise<AccountsAnswer> {
  try {
    return { accountsUiState: 'CONTENT', ...(await AccountLinking.prepareAccountsForPayment(options)) };
  } catch {
    return { accountsUiState: 'ERROR', vpaAccounts: [], selectedAccount: undefined };
  }
}
