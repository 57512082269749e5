import { stringAt } from '../../../core/helpers/lookups';
import { sleep } from '../../../core/helpers/sleep';
import { EventLogger } from '../../../core/logging/EventLogger';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { DataStore } from '../../../core/storage/DataStore';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { sounds } from '../../../platform/sounds';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { getVpaAccounts } from '../../../shared/upi/bridge/linkedAccounts';
import { getRequestBodyForPinSet, getRupayQuorvel } from '../../../shared/upi/bridge/pinSetBody';
import { hasLeftSdk } from '../../../shared/upi/bridge/runOnSdk';
import { upiSession } from '../../../shared/upi/bridge/sessionToken';
import {
  type PinSetMethod,
  pinSetMethods,
  processTypes,
  type UiState,
} from '../../../shared/upi/bridge/upiEnums';
import { initAccountLinking, setUPIPin } from '../../../shared/upi/bridge/upiRunners';
import { handleVpaAvailability } from '../../../shared/upi/linking/handleVpaAvailability';
import type { LinkableAccount } from '../../../shared/upi/linking/linkableAccounts';
import { getSelectedAccount, useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { identityOf } from '../../../shared/upi/management/identityOf';
import {
  noPinDetails,
  type PinDetails,
  type PinField,
  withOwnCard,
  withTyped,
} from '../../../shared/upi/pin/pinDetails';
import { isAadhaarEnabled, pinFailureOf } from '../../../shared/upi/pin/usePinSetModal';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { useUPINumberActivation } from '../../../shared/upi/useUPINumberActivation';
import { reportActiveUpi } from './reportActiveUpi';

interface PinSetData {
  uiState: Extract<UiState, 'DEFAULT' | 'ACCOUNT_DETAILS' | 'LOADING' | 'SUCCESS' | 'ERROR'>;
  /** State of the sheet in which the customer confirms the details of their Quorvel card. */
  quorvelAccDetailsState: Extract<UiState, 'HIDDEN' | 'LOADING' | 'CONTENT'>;
  upiGuidelinesState: Extract<UiState, 'HIDDEN' | 'CONTENT'>;
  /** State of the sheet with the methods to verify an account. */
  selectionModalState: Extract<UiState, 'HIDDEN' | 'CONTENT'>;
  selectedPinSetMethod: PinSetMethod | null;
  loaderData: { title: string; subTitle: string };
  accountDetails: PinDetails;
  /**
   * UPI ID that was suggested for the account. If a response is lost, the second attempt uses this UPI ID again, so
   * that the account doesn't get two UPI IDs.
   */
  proposedVpa?: string;
  vpaData: { vpa?: string; upiNumber?: string };
  errorMessage: string;
}

interface PinSetStore extends PinSetData {
  /** Checks if the selected account already has a PIN. If not, asks for the details that the bank needs to set one. */
  startProcess(): Promise<void>;
  setValue(text: string, type: PinField): void;
  selectMethod(selectedPinSetMethod: PinSetMethod): void;
  proceed(): void;
  linkAccount(): Promise<void>;
  /** Tries again after a failure. The entered details are kept. */
  retry(): Promise<void> | void;
  /** Lets the customer select another account. */
  onChangePress(): Promise<void>;
  /** Ends the setup: shows the success message and continues the flow that needed UPI. */
  finish(vpaData: PinSetData['vpaData']): void;
  resetState(): void;
}

const initialState: PinSetData = {
  uiState: 'DEFAULT',
  quorvelAccDetailsState: 'HIDDEN',
  upiGuidelinesState: 'HIDDEN',
  selectionModalState: 'HIDDEN',
  selectedPinSetMethod: null,
  loaderData: { title: 'Linking Account', subTitle: 'Linking your account to UPI' },
  accountDetails: noPinDetails,
  proposedVpa: undefined,
  vpaData: {},
  errorMessage: 'Unable to link bank account with registered mobile number.\nPlease retry again.',
};

const GUIDELINES_KEY = 'UPIGuidelines';
const GUIDELINES_MS = 5000;
/** Duration of a sheet's closing animation, in milliseconds. */
const SHEET_MS = 350;

const isOwnCard = () => useAccountLinking.getState().selectedAccount.type === 'QUORVEL';

/** Returns the UPI ID of an account that is already linked. */
const knownVpaOf = ({ vpa, account }: LinkableAccount) =>
  vpa || getVpaAccounts().find((each) => each.account.referenceId === account.referenceId)?.vpa;

/** Store of the last setup step, which links the selected account and sets its UPI PIN. */
export const usePinSet = createSessionStore<PinSetStore>((set, get) => {
  let run = {};
  /**
   * Starts a new attempt to link the account. The returned function returns true while this attempt is the newest.
   * Older attempts must not change the page, because the customer has left or selected another account.
   */
  const begin = () => {
    const own = {};
    run = own;
    return () => run === own;
  };

  async function showGuidelines(isCurrent: () => boolean): Promise<void> {
    if (await DataStore.getDataFromLocalStorage(GUIDELINES_KEY)) return;
    if (!isCurrent()) return;
    set({ upiGuidelinesState: 'CONTENT' });
    await dropAfterSignOut(sleep(GUIDELINES_MS));
    if (isCurrent()) await DataStore.setDataInLocalStorage(GUIDELINES_KEY, 'READ');
  }

  async function linkAndSetPin(isCurrent: () => boolean): Promise<string | undefined> {
    const chosen = getSelectedAccount();
    const accountReferenceId = chosen?.account.referenceId;
    if (!chosen || !accountReferenceId) throw new Error('The account’s reference id is missing');
    const customerVpa = knownVpaOf(chosen) ?? get().proposedVpa ?? (await handleVpaAvailability());
    if (!isCurrent()) return undefined;
    set({ proposedVpa: customerVpa });
    const { vpa } = await initAccountLinking({ accountReferenceId, customerVpa });
    if (chosen.account.mpinSet !== 'true' && isCurrent()) {
      const { selectedPinSetMethod: method, accountDetails: details } = get();
      await setUPIPin(getRequestBodyForPinSet({ accountReferenceId, customerVpa: vpa, method, details }));
    }
    return vpa;
  }

  /**
   * Offers a UPI number to customers who have none. If the accounts can't be loaded, the home page offers the number
   * later.
   */
  async function offerUpiNumber(vpa: string, isCurrent: () => boolean): Promise<string | undefined> {
    const session = await upiSession.ensureData().catch(() => undefined);
    const hasNone = session && identityOf(session, GLOBAL_DATA.mobileNumber).showUpiNumber;
    return hasNone && isCurrent() ? useUPINumberActivation.getState().startProcess(vpa) : undefined;
  }

  /**
   * Shows the entered details again, for example after the customer has left the SDK's page. No error message appears,
   * because leaving the page isn't an error.
   */
  const showDetails = () =>
    set(
      isOwnCard()
        ? { uiState: 'DEFAULT', quorvelAccDetailsState: 'CONTENT' }
        : { uiState: 'ACCOUNT_DETAILS' },
    );

  return {
    ...initialState,

    async startProcess() {
      const isCurrent = begin();
      set({ ...initialState, proposedVpa: get().proposedVpa });
      const account = getSelectedAccount()?.account;
      if (!account?.referenceId || account.mpinSet === undefined) return set({ uiState: 'ERROR' });
      if (account.mpinSet === 'true') {
        set({ selectedPinSetMethod: pinSetMethods.DEBIT });
        return get().linkAccount();
      }
      if (!isOwnCard()) {
        if (isAadhaarEnabled(account)) set({ selectionModalState: 'CONTENT' });
        else set({ uiState: 'ACCOUNT_DETAILS', selectedPinSetMethod: pinSetMethods.DEBIT });
        return;
      }
      set({ quorvelAccDetailsState: 'LOADING' });
      const card = await getRupayQuorvel().catch(() => undefined);
      if (!isCurrent()) return;
      if (!card) set({ uiState: 'ERROR', quorvelAccDetailsState: 'HIDDEN' });
      else set({ accountDetails: withOwnCard(noPinDetails, card), quorvelAccDetailsState: 'CONTENT' });
    },

    setValue: (text, type) => set({ accountDetails: withTyped(get().accountDetails, text, type) }),
    selectMethod: (selectedPinSetMethod) => set({ selectedPinSetMethod }),
    proceed: () => set({ uiState: 'ACCOUNT_DETAILS', selectionModalState: 'HIDDEN' }),

    async linkAccount() {
      const isCurrent = begin();
      set({ quorvelAccDetailsState: 'HIDDEN' });
      await dropAfterSignOut(sleep(SHEET_MS));
      if (isCurrent()) await showGuidelines(isCurrent);
      if (!isCurrent()) return;
      const title = 'Linking to UPI';
      const subTitle = 'Linking your account with your registered phone number';
      set({ uiState: 'LOADING', upiGuidelinesState: 'HIDDEN', loaderData: { title, subTitle } });
      try {
        const vpa = await linkAndSetPin(isCurrent);
        const upiNumber = vpa && (await offerUpiNumber(vpa, isCurrent));
        if (vpa) await reportActiveUpi();
        if (isCurrent()) get().finish({ vpa, upiNumber });
      } catch (error) {
        if (!isCurrent()) return;
        if (hasLeftSdk(error)) return showDetails();
        const errorMessage =
          pinFailureOf(error) ?? stringAt('data.errorMessage', error) ?? initialState.errorMessage;
        set({ uiState: 'ERROR', errorMessage });
      }
    },

    retry() {
      const needsDetails = getSelectedAccount()?.account.mpinSet !== 'true';
      if (needsDetails && get().accountDetails !== noPinDetails) showDetails();
      else return get().startProcess();
    },

    async onChangePress() {
      const isCurrent = begin();
      set({ quorvelAccDetailsState: 'HIDDEN', selectionModalState: 'HIDDEN' });
      await dropAfterSignOut(sleep(300));
      if (!isCurrent()) return;
      useAccountLinking.getState().resetState();
      useQuorvelUpi.getState().changeState({ setupUiState: 'ACCOUNT_LINKING' });
      get().resetState();
    },

    finish(vpaData) {
      const { currentProcessType, changeState } = useQuorvelUpi.getState();
      changeState({ finished: true });
      sounds.play('upimogo');
      set({ uiState: 'SUCCESS', vpaData });
      const goesOn = Object.values(processTypes).some((type) => type === currentProcessType);
      if (!currentProcessType || !goesOn || currentProcessType === processTypes.SETUP) return;
      RupayActivation.eventSubscriber.emitEvent(currentProcessType);
      EventLogger.handleRating(false, 'UPI Onboarding');
    },

    resetState() {
      begin();
      set(initialState);
    },
  };
});
