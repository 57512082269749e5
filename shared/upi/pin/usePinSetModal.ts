import { checkForKey, checkInNested, stringAt } from '../../../core/helpers/lookups';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { openLazySheetWhen } from '../../../ui/sheets/lazySheets';
import { isTrue, type UpiAccount } from '../../paymentSdk/sdkMessages';
import { getRequestBodyForPinSet, getRupayQuorvel } from '../bridge/pinSetBody';
import { hasLeftSdk } from '../bridge/runOnSdk';
import { type PinSetMethod, pinSetMethods, type UiState } from '../bridge/upiEnums';
import { setUPIPin } from '../bridge/upiRunners';
import { noPinDetails, type PinDetails, type PinField, withOwnCard, withTyped } from './pinDetails';

/** Linked account that needs a UPI PIN. */
interface PinSetAccount {
  vpa?: string;
  account: UpiAccount;
  /**
   * Look of the account in the sheet. `accountType` is "QUORVEL" for the credit account of the customer's Quorvel card.
   */
  uiData?: { accountType?: string; backgroundColor?: string };
}

type PinSetOutcome = 'SUCCESS' | 'CLOSE_MODAL';

interface PinSetModalData {
  uiState: UiState;
  /** State of the card number field: "LOADING" until the details of the customer's Quorvel card are loaded. */
  cardNumberState: Extract<UiState, 'LOADING' | 'CONTENT'>;
  error: string;
  selectedAccount: PinSetAccount;
  selectedPinSetMethod: PinSetMethod | null;
  accountDetails: PinDetails;
}

interface PinSetModalStore extends PinSetModalData {
  /** Opens the sheet for an account. Resolves with the result when the sheet closes. */
  startProcess(account: PinSetAccount): Promise<PinSetOutcome>;
  setValue(text: string, type: PinField): void;
  selectMethod(selectedPinSetMethod: PinSetMethod): void;
  proceed(): void;
  startPinSet(): Promise<void>;
  /** Closes the sheet. Does nothing while the PIN is being set. */
  close(): void;
  /** Resets the store. The sheet calls this function after its closing animation. */
  resetState(): void;
}

const initialState: PinSetModalData = {
  uiState: 'HIDDEN',
  cardNumberState: 'LOADING',
  error: '',
  selectedAccount: { account: {} },
  selectedPinSetMethod: null,
  accountDetails: noPinDetails,
};

/** Returns true if the customer can verify the account by Aadhaar. Invalid values count as false. */
export const isAadhaarEnabled = (account: UpiAccount): boolean =>
  isTrue(checkInNested('supportedFeatures.aadhaar', account, true)) ||
  isTrue(checkForKey('aadhaarEnabled', account, true));

/** Returns the bank's error message, or undefined if there is none. */
export const pinFailureOf = (error: unknown): string | undefined =>
  stringAt('data.gatewayResponseMessage', error);

const isOwnCard = ({ uiData }: PinSetAccount) => uiData?.accountType === 'QUORVEL';
const detailsView = (account: PinSetAccount): UiState =>
  isOwnCard(account) ? 'ACCOUNTS_WITH_QUORVEL' : 'ACCOUNTS_WITHOUT_QUORVEL';

const FAILED = 'Something went wrong! Please try again';

/** Store for the sheet that sets the UPI PIN of a linked account. Any flow can open the sheet. */
export const usePinSetModal = createSessionStore<PinSetModalStore>((set, get) => {
  let answer: (outcome: PinSetOutcome) => void = () => {};
  const end = (outcome: PinSetOutcome) => {
    set({ uiState: 'HIDDEN' });
    answer(outcome);
    answer = () => {};
  };

  async function loadOwnCard(account: PinSetAccount): Promise<void> {
    const card = await getRupayQuorvel().catch(() => undefined);
    if (get().selectedAccount !== account) return;
    if (card) set({ accountDetails: withOwnCard(get().accountDetails, card), cardNumberState: 'CONTENT' });
    // Shows an error if the card's details couldn't be loaded, because the customer can't set a PIN without them.
    else set({ error: FAILED });
  }

  return {
    ...initialState,

    startProcess(selectedAccount) {
      if (get().uiState !== 'HIDDEN') end('CLOSE_MODAL');
      if (!selectedAccount.uiData?.accountType) return Promise.resolve('SUCCESS');
      const hasChoice = isAadhaarEnabled(selectedAccount.account);
      set({
        ...initialState,
        selectedAccount,
        uiState: hasChoice ? 'PIN_SET_SELECTOR' : detailsView(selectedAccount),
        selectedPinSetMethod: hasChoice || isOwnCard(selectedAccount) ? null : pinSetMethods.DEBIT,
      });
      if (isOwnCard(selectedAccount)) loadOwnCard(selectedAccount);
      const outcome = new Promise<PinSetOutcome>((resolve) => {
        answer = resolve;
      });
      return dropAfterSignOut(outcome);
    },

    setValue: (text, type) => set({ accountDetails: withTyped(get().accountDetails, text, type) }),
    selectMethod: (selectedPinSetMethod) => set({ selectedPinSetMethod }),
    proceed: () => set({ uiState: 'ACCOUNTS_WITHOUT_QUORVEL' }),

    async startPinSet() {
      const { selectedAccount, selectedPinSetMethod: method, accountDetails: details, uiState } = get();
      if (uiState === 'LOADING') return;
      set({ uiState: 'LOADING', error: '' });
      try {
        const accountReferenceId = selectedAccount.account.referenceId;
        const customerVpa = selectedAccount.vpa;
        await setUPIPin(getRequestBodyForPinSet({ accountReferenceId, customerVpa, method, details }));
        end('SUCCESS');
      } catch (failure) {
        const error = hasLeftSdk(failure) ? '' : (pinFailureOf(failure) ?? FAILED);
        set({ uiState, error });
      }
    },

    close() {
      if (get().uiState !== 'LOADING') end('CLOSE_MODAL');
    },

    resetState() {
      if (get().uiState === 'HIDDEN') set(initialState);
    },
  };
});

declare module '../../../ui/sheets/lazySheets' {
  interface LazySheetNames {
    PinSetModal: true;
  }
}

openLazySheetWhen('PinSetModal', usePinSetModal, ({ uiState }) => uiState !== 'HIDDEN');
