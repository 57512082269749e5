import { createSessionStore } from '../../../core/stores/createSessionStore';
import { sounds } from '../../../platform/sounds';
import { toast } from '../../../platform/toast';
import type { VpaAccount } from '../../paymentSdk/sdkMessages';
import { type Bank, getBankList, type TopBank } from '../bridge/banks';
import type { BankAccountType } from '../bridge/upiEnums';
import { getUpiLinkedAccounts } from '../bridge/upiRunners';
import {
  type AccountSelection,
  type LinkableAccount,
  linkable,
  noSelection,
} from '../linking/linkableAccounts';
import { linkWithPin } from './linkWithPin';

interface Texts {
  title: string;
  subTitle: string;
}

/** Texts and rules of a flow that adds an account, such as a savings account or a RuPay credit card. */
interface Kind {
  /**
   * Type of the accounts to search for: "CREDIT" for RuPay credit cards. If undefined, the flow searches for bank
   * accounts.
   */
  accountType?: BankAccountType;
  searching: (bank: string) => Texts;
  notFound: string;
  linking: Texts;
  linked: (account: VpaAccount) => Texts;
  /** Returns the reason why an account can't be linked. Undefined if the account can be linked. */
  refusalOf?: (account: LinkableAccount) => string | undefined;
}

interface AccountAddingData {
  uiState: 'DEFAULT' | 'BANK_SELECTION' | 'LOADING' | 'ACCOUNT_LIST' | 'SUCCESS' | 'ERROR';
  bankList: readonly Bank[];
  topBanks: readonly TopBank[];
  isBankLoading: boolean;
  /** Accounts at the selected bank that aren't linked yet. */
  linkingAccounts: readonly LinkableAccount[];
  selectedAccount: AccountSelection;
  loaderData: Texts;
  successData: Texts;
  errorData: { title: string; retryText: string; retry: () => void };
}

export interface AccountAdding extends AccountAddingData {
  changeState(changes: Partial<AccountAddingData>): void;
  getUpiBankList(): Promise<void>;
  onBankSelect(bank: { iin: string; name?: string }): Promise<void>;
  /**
   * Links the account `own`, or the selected account if `own` is undefined. Returns undefined if the account couldn't
   * be linked or has no UPI PIN.
   */
  startAccountLinking(own?: LinkableAccount): Promise<VpaAccount | undefined>;
  resetState(): void;
}

const noTexts = { title: '', subTitle: '' };
const initialState: AccountAddingData = {
  uiState: 'DEFAULT',
  bankList: [],
  topBanks: [],
  isBankLoading: false,
  linkingAccounts: [],
  selectedAccount: noSelection,
  loaderData: noTexts,
  successData: noTexts,
  errorData: { title: '', retryText: '', retry: () => {} },
};

/**
 * Creates the store of a flow that links another account to the customer's UPI ID: bank list, account list and UPI PIN.
 */
export const createAccountAdding = (kind: Kind) =>
  createSessionStore<AccountAdding>((set, get) => {
    let run = {};
    /**
     * Starts a step. The returned function returns true until the next step starts, so that late results of earlier
     * steps can be ignored.
     */
    const begin = () => {
      const own = {};
      run = own;
      return () => run === own;
    };
    const fail = (title: string, retry: () => void, retryText = 'Retry') =>
      set({ uiState: 'ERROR', errorData: { title, retryText, retry } });

    return {
      ...initialState,
      changeState: set,

      async getUpiBankList() {
        const isCurrent = begin();
        set({ ...initialState, uiState: 'BANK_SELECTION', isBankLoading: true });
        const banks = await getBankList(kind.accountType).catch(() => undefined);
        if (!isCurrent()) return;
        if (banks) set({ ...banks, isBankLoading: false });
        else fail('We couldn’t load the list of banks', get().getUpiBankList);
      },

      async onBankSelect(bank) {
        const isCurrent = begin();
        const loaderData = kind.searching(bank.name ?? 'your selected bank');
        set({ uiState: 'LOADING', loaderData, selectedAccount: noSelection, linkingAccounts: [] });
        const found = await getUpiLinkedAccounts({
          bank: bank.iin,
          aadhaarConsent: 'true',
          filterAlreadyLinked: true,
          ...(kind.accountType && { accountType: kind.accountType }),
        }).catch(() => undefined);
        if (!isCurrent()) return;
        if (found) set({ uiState: 'ACCOUNT_LIST', linkingAccounts: found.otherAccounts.map(linkable) });
        else fail(kind.notFound, () => get().onBankSelect(bank));
      },

      async startAccountLinking(own) {
        const { uiState, selectedAccount, linkingAccounts } = get();
        const chosen = own ?? (selectedAccount.type === 'OTHER' && linkingAccounts[selectedAccount.index]);
        if (uiState === 'LOADING' || !chosen) return undefined;
        const refusal = kind.refusalOf?.(chosen);
        if (refusal) {
          toast.show(refusal, 'long');
          return undefined;
        }
        const isCurrent = begin();
        const goBack = () => set({ uiState });
        set({ uiState: 'LOADING', loaderData: kind.linking });
        try {
          const linked = await linkWithPin(chosen.account, {
            accountType: own && 'QUORVEL',
            isWanted: isCurrent,
          });
          if (!isCurrent()) return undefined;
          if (!linked) goBack();
          else {
            sounds.play('upimogo');
            set({ uiState: 'SUCCESS', successData: kind.linked(linked) });
          }
          return linked;
        } catch {
          if (isCurrent()) fail('Unable to link account', goBack, 'Go back');
          return undefined;
        }
      },

      resetState() {
        begin();
        set(initialState);
      },
    };
  });
