import type { UiState } from '../bridge/upiEnums';
import { type AccountChoice, AccountLinking, type AccountOptions } from '../linking/AccountLinking';

interface AccountsAnswer {
  accountsUiState: Extract<UiState, 'CONTENT' | 'ERROR'>;
  vpaAccounts: readonly AccountChoice[];
  /** The first of them. */
  selectedAccount?: AccountChoice;
}

/** The linked accounts that a payment may use. Never fails: an ERROR says that nobody knows them. */
export async function getAccounts(options?: AccountOptions): Promise<AccountsAnswer> {
  try {
    return { accountsUiState: 'CONTENT', ...(await AccountLinking.prepareAccountsForPayment(options)) };
  } catch {
    return { accountsUiState: 'ERROR', vpaAccounts: [], selectedAccount: undefined };
  }
}
