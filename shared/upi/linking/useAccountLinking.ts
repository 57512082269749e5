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
  /** The card's own credit account, where the bank has found it. */
  quorvelAccount: { account?: UpiAccount };
  /** Linked ones, or what the chosen bank has found. */
  otherAccounts: readonly LinkableAccount[];
  selectedAccount: AccountSelection;
  isBankLoading: boolean;
  bankList: readonly Bank[];
  topBanks: readonly TopBank[];
  /** The kind of account for which the banks were listed. */
  selectedBankAccountType: BankAccountType | null;
  errorMessage: string;
}

interface AccountLinkingStore extends AccountLinkingData {
  changeState(changes: Partial<AccountLinkingData>): void;
  /** Finds out where to begin, unless an account is chosen already. */
  startAccountLinking(): Promise<void>;
  /** The same after a failure: what was chosen before it no longer counts. */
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

/** The choice of the bank account that goes on UPI. Linking it is the next step's. */
export const useAccountLinking = createSessionStore<AccountLinkingStore>((set, get) => {
  let newest = {};
  /** Shows what the request brings, unless something newer has begun. */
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
        subTitle: `We are getting you account details linked to ${name}`,
      };
      const accountType = get().selectedBankAccountType;
      // The same place in another bank's list is another account.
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

/** The account that is chosen; the card's own comes with what its PIN needs. */
export function getSelectedAccount(): LinkableAccount | undefined {
  const { selectedAccount, quorvelAccount, otherAccounts } = useAccountLinking.getState();
  const { account } = quorvelAccount;
  if (selectedAccount.type === accountTypes.QUORVEL) return account && { account };
  return selectedAccount.type === null ? undefined : otherAccounts[selectedAccount.index];
}
