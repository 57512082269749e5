/*
 * Holds the state of the balance sheet and runs its two requests. startProcess loads the
 * customer's accounts and ends in ACCOUNT_LIST, and checkBalance takes one of them and ends in
 * SUCCESS. Failures of both go through one helper to ERROR, and uiState decides whether the sheet
 * is open. A Lite account is handed over to the useUpiLite store instead.
 */
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { openLazySheetWhen } from '../../ui/sheets/lazySheets';
import { hasLeftSdk } from './bridge/runOnSdk';
import type { UiState } from './bridge/upiEnums';
import { checkUpiAccountBalance } from './bridge/upiRunners';
import { type AccountChoice, AccountLinking, isLite } from './linking/AccountLinking';
import { useUpiLite } from './lite/useUpiLite';

interface Texts {
  title: string;
  subTitle: string;
}

interface CheckBalance {
  vpaAccounts: readonly AccountChoice[];
  /** Balance in rupees, as the bank returned it. */
  availableBalance: string;
  uiState: UiState;
  loaderData: Texts;
  errorData: Texts;
  selectedAccount?: AccountChoice;
  /** Opens a sheet where the customer selects an account. */
  startProcess(): Promise<void>;
  checkBalance(account: AccountChoice): Promise<void>;
  /** Closes the sheet. Does nothing while a request is running, because the request can't be cancelled. */
  close(): void;
}

const noTexts = { title: '', subTitle: '' };

export const useCheckBalance = createSessionStore<CheckBalance>((set, get, store) => {
  // Both requests end here on failure, so callers get a resolved promise and must read uiState to
  // learn the outcome.
  const fail = (error: unknown) => {
    sendErrorToFirebase(error);
    set({ uiState: 'ERROR', errorData: { title: 'Unable to fetch balance', subTitle: '' } });
  };
  return {
    vpaAccounts: [],
    availableBalance: '',
    uiState: 'HIDDEN',
    loaderData: noTexts,
    errorData: noTexts,
    selectedAccount: undefined,

    async startProcess() {
      const title = 'Fetching account details';
      const subTitle = 'Please wait. We are fetching accounts linked to the UPI';
      // Starting from the initial state removes the balance, selected account and error texts of
      // an earlier run.
      set({ ...store.getInitialState(), uiState: 'LOADING', loaderData: { title, subTitle } });
      try {
        const choice = { allowCreditCard: true, allowLite: true };
        const { vpaAccounts } = await AccountLinking.prepareAccountsForPayment(choice);
        set({ uiState: 'ACCOUNT_LIST', vpaAccounts });
      } catch (error) {
        fail(error);
      }
    },

    async checkBalance(selectedAccount) {
      const { account } = selectedAccount;
      const { bankName, maskedAccountNumber, referenceId: accountReferenceId, type } = account;
      if (isLite(account)) {
        // Must run before uiState becomes LOADING. During LOADING close does nothing, so this
        // sheet would stay open while the Lite flow starts.
        get().close();
        return useUpiLite.getState().startProcess();
      }
      const subTitle = `We are fetching balance details for ${bankName} ${maskedAccountNumber}`;
      set({ uiState: 'LOADING', loaderData: { title: 'Fetching balance', subTitle }, selectedAccount });
      try {
        // Checked inside the try block, so that an incomplete account shows the ERROR view instead
        // of rejecting the promise.
        if (!bankName || !maskedAccountNumber || !accountReferenceId || !type)
          throw new Error('The bank name, account number, reference id or type is missing');
        const { balance: availableBalance } = await checkUpiAccountBalance({ accountReferenceId });
        set({ uiState: 'SUCCESS', availableBalance });
      } catch (error) {
        // Goes back to the list without reporting an error. vpaAccounts still holds the accounts
        // from startProcess, so the customer can choose again without a new request.
        if (hasLeftSdk(error)) set({ uiState: 'ACCOUNT_LIST' });
        else fail(error);
      }
    },

    close() {
      // Keeps the other data, because the sheet still shows the balance during the closing animation.
      if (get().uiState !== 'LOADING') set({ uiState: 'HIDDEN' });
    },
  };
});

declare module '../../ui/sheets/lazySheets' {
  interface LazySheetNames {
    CheckBalanceDrawer: true;
  }
}

openLazySheetWhen('CheckBalanceDrawer', useCheckBalance, ({ uiState }) => uiState !== 'HIDDEN');
