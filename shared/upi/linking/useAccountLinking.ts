import { keysAsValues } from '../../../core/helpers/keysAsValues';
import { stringAt } from '../../../core/helpers/lookups';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { UpiAccount } from '../../paymentSdk/sdkMessages';
import { type Bank, getBankList, type TopBank } from '../bridge/banks';
import type { BankAccountType, UiState } from '../bridge/upiEnums';
import { getUpiLinkedAccounts } from '../bridge/upiRunners';
import { getPayload } from './getPayload';
import { type AccountSelection, type LinkableAccount, linkable, noSelection } from './linkableAccounts';

const accountTypes = keysAsValues('QUORVEL', 'OTHER');

const defaultErrorMessage = "We weren't able to fetch accounts linked to your registered mobile number.";

interface AccountLinkingData {
  uiState: UiState;
  loaderData: { title: string; subTitle: string };
  /** Account of the customer's Quorvel card. Empty if the bank hasn't found the account. */
  quorvelAccount: { account?: UpiAccount };
  /** Accounts to show: the linked accounts, or the customer's accounts at the selected bank. */
  otherAccounts: readonly LinkableAccount[];
  selectedAccount: AccountSelection;
  isBankLoading: boolean;
  bankList: readonly Bank[];
  topBanks: readonly TopBank[];
  /** Account type that `bankList` was loaded for. */
  selectedBankAccountType: BankAccountType | null;
  errorMessage: string;
}

interface AccountLinkingStore extends AccountLinkingData {
  changeState(changes: Partial<AccountLinkingData>): void;
  /** Loads the first step of account linking. Does nothing if an account is already selected. */
  startAccountLinking(): Promise<void>;
  /** Restarts account linking after an error and clears the selected account. */
  retry(): Promise<void>;
  getUpiBankList(type?: BankAccountType | null): Promise<void>;
  onBankSelect(bank: Partial<Bank>): Promise<void>;
  resetState(): void;
}

const initialState: AccountLinkingData = {
  uiState: 'DEFAULT',
  loaderData: { title: '', subTitle: '' },
  quorvelAccount: {},
  otherAccounts: [],
  selectedAccount: noSelection,
  isBankLoading: false,
  bankList: [],
  topBanks: [],
  selectedBankAccountType: null,
  errorMessage: defaultErrorMessage,
};

/** Store for selecting the bank account to use with UPI. A later step links the account. */
export const useAccountLinking = createSessionStore<AccountLinkingStore>((set, get) => {
  let newest = {};
  /**
   * Sets the state to `meanwhile` while the request is running, and then to its result. Ignores the result if a newer
   * request has started.
   */
  async function load(
    meanwhile: Partial<AccountLinkingData>,
    request: () => Promise<Partial<AccountLinkingData>>,
  ): Promise<void> {
    const own = {};
    newest = own;
    set(meanwhile);
    const changes = await request().catch((error) => ({
      uiState: 'ERROR' as const,
      isBankLoading: false,
      errorMessage: stringAt('data.errorMessage', error) ?? defaultErrorMessage,
    }));
    if (newest === own) set(changes);
  }

  return {
    ...initialState,
    changeState: set,

    async startAccountLinking() {
      if (get().selectedAccount.type) return;
      const loaderData = {
        title: 'Fetching Bank Accounts',
        subTitle: 'Fetching accounts linked with your registered phone number',
      };
      await load({ uiState: 'LOADING', loaderData }, getPayload);
    },

    retry() {
      set({ selectedAccount: noSelection });
      return get().startAccountLinking();
    },

    getUpiBankList: (type = null) =>
      load({ bankList: [], topBanks: [], isBankLoading: true }, async () => ({
        ...(await getBankList(type)),
        uiState: 'BANK_SELECTION',
        selectedBankAccountType: type,
        isBankLoading: false,
      })),

    async onBankSelect({ iin, name = 'your selected bank' }) {
      if (!iin) return set({ uiState: 'ERROR' });
      const loaderData = {
        title: 'Getting linked bank accounts',
        subTitle: `We are getting your account details linked to ${name}`,
      };
      const accountType = get().selectedBankAccountType;
      // Clears the selection, because its index would select a different account in the new bank's list.
      await load({ uiState: 'LOADING', loaderData, selectedAccount: noSelection }, async () => {
        const body = { bank: iin, ...(accountType && { accountType }), aadhaarConsent: 'true' } as const;
        const { uiState, otherAccounts } = await getUpiLinkedAccounts(body);
        return { uiState, otherAccounts: otherAccounts.map(linkable) };
      });
    },

    resetState() {
      newest = {};
      set(initialState);
    },
  };
});

export function getSelectedAccount(): LinkableAccount | undefined {
  const { selectedAccount, quorvelAccount, otherAccounts } = useAccountLinking.getState();
  const { account } = quorvelAccount;
  if (selectedAccount.type === accountTypes.QUORVEL) return account && { account };
  return selectedAccount.type === null ? undefined : otherAccounts[selectedAccount.index];
}
