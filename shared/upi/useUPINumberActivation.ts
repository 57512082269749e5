import { createQuorvelUPIError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { showErrorToast } from '../../core/errors/showErrorToast';
import { getMaskedNumber } from '../../core/helpers/getMaskedNumber';
import { stringAt } from '../../core/helpers/lookups';
import { dropAfterSignOut } from '../../core/session/dropAfterSignOut';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { upiNumberValidator } from '../../core/validators/upiNumberValidator';
import type { ValidationResult } from '../../core/validators/ValidationResult';
import { openLazySheetWhen } from '../../ui/sheets/lazySheets';
import { CardCustomer } from '../card/details/CardCustomer';
import type { sdkEnums } from '../paymentSdk/sdkMessages';
import { upiSession } from './bridge/sessionToken';
import { status, upiNumberAvailabilityActionTypes } from './bridge/upiEnums';
import { updateUpiNumbers } from './bridge/upiRequests';
import { checkUpiNumberAvailability, initUpiNumberCreation } from './bridge/upiRunners';
import { useUpiManagement } from './useUpiManagement';

export type NumberKind = keyof typeof sdkEnums.UPI_NUMBER_TYPES;

interface UPINumberData {
  uiState: 'DEFAULT' | 'Loading' | 'NumberChooser' | 'AlreadyLinked' | 'Success';
  /** Texts of the loading view and the success view. */
  loader: { title: string; subTitle: string };
  selected: NumberKind;
  mobileNumber: string;
  /** UPI ID that the UPI number will belong to. */
  vpa: string;
  /** UPI number that the customer has typed, with its validation error. */
  number: ValidationResult & { value: string };
  isChecking: boolean;
  /** True if no one uses the selected UPI number yet. Reset when the customer selects another number. */
  isAvailable: boolean;
  error: string;
  isChecked: boolean;
  /** The customer's other UPI ID, if the selected UPI number already belongs to that UPI ID. */
  existingVpa?: string;
}

interface UPINumberStore extends UPINumberData {
  /**
   * Opens the sheet. Resolves with the UPI number when the sheet closes, or with undefined if no number was created.
   */
  startProcess(vpa?: string): Promise<string | undefined>;
  select(selected: NumberKind): void;
  setNumber(value: string): void;
  accept(isChecked: boolean): void;
  check(): Promise<void>;
  create(): Promise<void>;
  /** Closes the sheet. Does nothing while a request is running, because the request can't be cancelled. */
  close(): void;
  /** Resets the store. The sheet calls this function after its closing animation. */
  resetState(): void;
}

const noResult = { isAvailable: false, error: '', isChecked: false, existingVpa: undefined };
const emptyNumber = { isError: false, errMsg: null, value: '' };
const initialState: UPINumberData = {
  uiState: 'DEFAULT',
  loader: { title: '', subTitle: '' },
  selected: 'MOBILE_NUMBER',
  mobileNumber: '',
  vpa: '',
  number: emptyNumber,
  isChecking: false,
  ...noResult,
};

/**
 * Commands that check if a UPI number is available, in order. If another UPI app uses the number, the response is
 * "PORT", and the next command checks if the number can be transferred.
 */
const commands = ['CHECK', 'PORT', 'PORT'] as const;
const { AVAILABLE, PORT, DELINK, ALREADY_ACTIVE } = upiNumberAvailabilityActionTypes;

const fail = (message: string) => createQuorvelUPIError(message, errorNames.LogicFailed);
const messageOf = (error: unknown) =>
  stringAt('data.errorMessage', error) ?? 'Something went wrong. Please try again';

/** Updates the UPI number on the home page without a refetch. */
function showOnHome(upiNumber: string): void {
  const isMobileUpiNumber = upiNumber === GLOBAL_DATA.mobileNumber;
  useUpiManagement.getState().changeState({
    upiNumber: isMobileUpiNumber ? getMaskedNumber(upiNumber) : upiNumber,
    isMobileUpiNumber,
    showUpiNumber: false,
  });
}

/** Store for creating a UPI number, which other people can use to pay the customer. */
export const useUPINumberActivation = createSessionStore<UPINumberStore>((set, get) => {
  let answer: (upiNumber?: string) => void = () => {};
  const end = (upiNumber?: string) => {
    set({ uiState: 'DEFAULT' });
    answer(upiNumber);
    answer = () => {};
  };

  const chosen = () => {
    const { selected, mobileNumber, number } = get();
    return selected === 'MOBILE_NUMBER' ? mobileNumber : number.value;
  };

  function succeed(vpa: string): void {
    const upiNumber = chosen();
    const title = `UPI Number ${upiNumber} linked on Quorvel Successfully`;
    const subTitle = `Use this to receive money using this UPI Number in your bank linked with UPI ID ${vpa}`;
    set({ uiState: 'Success', isChecking: false, loader: { title, subTitle } });
    upiSession.invalidate();
    showOnHome(upiNumber);
  }

  async function ask(upiNumber: string): Promise<void> {
    for (const command of commands) {
      const { action, existingVpa } = await checkUpiNumberAvailability({
        upiNumber,
        command,
        vpa: get().vpa,
      });
      if (action === AVAILABLE) return set({ isAvailable: true, isChecking: false });
      if (action === DELINK) return set({ uiState: 'AlreadyLinked', existingVpa, isChecking: false });
      if (action === ALREADY_ACTIVE) return succeed(existingVpa ?? get().vpa);
      if (action !== PORT) break;
    }
    throw fail('The response doesn’t say if the UPI number is available');
  }

  return {
    ...initialState,

    startProcess(vpa = useUpiManagement.getState().upiIdList[0] ?? '') {
      end();
      const title = 'Set up UPI Number';
      const subTitle = 'Please wait for some time. We are setting UPI Number.';
      set({ ...initialState, uiState: 'Loading', loader: { title, subTitle } });
      new CardCustomer().fetchCustomerDetails().then(
        ({ mobileNo = '' }) => set({ uiState: 'NumberChooser', mobileNumber: mobileNo, vpa }),
        (error) => {
          showErrorToast(error, {}, 'Error in Service', 'long');
          end();
        },
      );
      const outcome = new Promise<string | undefined>((resolve) => {
        answer = resolve;
      });
      return dropAfterSignOut(outcome);
    },

    select: (selected) => set({ ...noResult, selected }),
    setNumber: (value) => set({ ...noResult, number: { ...emptyNumber, value } }),
    accept: (isChecked) => set({ isChecked }),

    async check() {
      const { selected, number, isChecking } = get();
      if (isChecking) return;
      set(noResult);
      if (selected === 'RANDOM') {
        const result = { ...upiNumberValidator(number.value), value: number.value };
        set({ number: result });
        if (result.isError) return;
      }
      set({ isChecking: true });
      await ask(chosen()).catch((error) => set({ isChecking: false, error: messageOf(error) }));
    },

    async create() {
      const { vpa, existingVpa, uiState } = get();
      if (uiState === 'Loading') return;
      const upiNumber = chosen();
      const title = `Linking UPI Number ${upiNumber}`;
      const subTitle = `Please wait for some time. We are linking UPI Number to ${vpa}.`;
      set({ uiState: 'Loading', loader: { title, subTitle } });
      try {
        const made = await initUpiNumberCreation({ upiNumber, vpa, ...(existingVpa && { existingVpa }) });
        if (made.status !== 'SUCCESS') throw fail('The UPI number was not created');
      } catch (error) {
        set({ ...noResult, uiState: 'NumberChooser', number: emptyNumber, error: messageOf(error) });
        return;
      }
      // Ignores errors of this request, because the UPI number was already created. The app reports the number to the
      // backend again on the next visit to UPI.
      updateUpiNumbers({ upiNumbers: [{ vpa, upiNumber, upiNumberStatus: status.ACTIVE }] }).catch(() => {});
      succeed(vpa);
    },

    close() {
      const { uiState, isChecking } = get();
      if (uiState !== 'Loading' && !isChecking) end(uiState === 'Success' ? chosen() : undefined);
    },

    resetState() {
      if (get().uiState === 'DEFAULT') set(initialState);
    },
  };
});

declare module '../../ui/sheets/lazySheets' {
  interface LazySheetNames {
    UPINumberActivation: true;
  }
}

openLazySheetWhen('UPINumberActivation', useUPINumberActivation, ({ uiState }) => uiState !== 'DEFAULT');
