import { EventLogger } from '../../../core/logging/EventLogger';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { UpiAccount } from '../../../shared/paymentSdk/sdkMessages';
import { createAccountAdding } from '../../../shared/upi/adding/createAccountAdding';
import { bankAccountTypes } from '../../../shared/upi/bridge/upiEnums';
import { getPayload } from '../../../shared/upi/linking/getPayload';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

export const useRupayAdding = createAccountAdding({
  accountType: bankAccountTypes.CREDIT,
  searching: (bank) => ({
    title: 'Getting linked RuPay Credit Cards',
    subTitle: `We are getting your RuPay card details linked to ${bank}`,
  }),
  notFound: 'Unable to fetch RuPay Card details',
  linking: {
    title: 'Linking to UPI',
    subTitle: 'Linking your RuPay Card with your registered phone number',
  },
  linked: ({ vpa, account: { bankName = '', maskedAccountNumber = '' } }) => ({
    title: 'RuPay Card linked successfully.',
    subTitle: `Your ${bankName} RuPay Card ${maskedAccountNumber} is linked successfully to ${vpa}`,
  }),
});

interface LinkRupay {
  /** Customer's Quorvel card. Undefined if the card can't be linked, for example because it is already linked. */
  quorvelAccount?: UpiAccount;
  hasFailed: boolean;
  /**
   * Loads the customer's Quorvel card. If there is no Quorvel card to link, the customer chooses the bank of another
   * card.
   */
  startProcess(): Promise<void>;
  linkOwnCard(): Promise<void>;
  /** Called after a card was linked. Updates the UPI status on the home page. */
  onLinked(): void;
  resetState(): void;
}

export const useLinkRupay = createSessionStore<LinkRupay>((set, get, store) => {
  let run = {};
  return {
    quorvelAccount: undefined,
    hasFailed: false,

    async startProcess() {
      const own = {};
      run = own;
      set({ quorvelAccount: undefined, hasFailed: false });
      useRupayAdding.getState().resetState();
      try {
        const { quorvelAccount } = await getPayload();
        if (run !== own) return;
        if (quorvelAccount) set({ quorvelAccount: quorvelAccount.account });
        else await useRupayAdding.getState().getUpiBankList();
      } catch {
        if (run === own) set({ hasFailed: true });
      }
    },

    async linkOwnCard() {
      const { quorvelAccount: account, onLinked } = get();
      if (account && (await useRupayAdding.getState().startAccountLinking({ account }))) onLinked();
    },

    onLinked() {
      EventLogger.handleRating(false, 'LinkRupay');
      useUpiManagement
        .getState()
        .fetchLatestUpiState()
        .catch(() => {});
    },

    resetState() {
      run = {};
      useRupayAdding.getState().resetState();
      set(store.getInitialState(), true);
    },
  };
});
