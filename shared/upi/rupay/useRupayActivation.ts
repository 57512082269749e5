import { onSessionEnd } from '../../../core/session/endSession';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { createMethods, type StoreAccess } from '../../../core/stores/storeHelpers';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { openLazySheetWhen } from '../../../ui/sheets/lazySheets';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import type { SessionTokenState } from '../../paymentSdk/sdkMessages';
import { processTypes } from '../bridge/upiEnums';
import { checkEligibility } from './checkEligibility';
import { defaultErrorMessage, MODAL_STATE, type ModalState } from './rupayStates';
import { startActivation } from './startActivation';

const initialState = {
  isActivating: false,
  /** State of the terms dialog on the activation page. */
  modalState: MODAL_STATE.HIDDEN as ModalState,
  /** State of the dialog that explains why a UPI flow can't continue. The dialog opens above any page. */
  statusModalState: MODAL_STATE.HIDDEN as ModalState,
  /** UPI state of this phone when the UPI pages were last opened. */
  sessionTokenState: null as SessionTokenState | null,
  currentProcessType: null as string | null,
  /** UPI flow that is running. Results of earlier flows are ignored. Null if no flow runs. */
  currentFlow: null as object | null,
  errorMessage: defaultErrorMessage,
  /** True if the UPI setup starts as soon as the card is activated. */
  isAwaited: false,
};

type Data = typeof initialState;
export interface RupayActivationState extends Data {
  continueAfterActivation(): void;
  forgetActivation(): void;
}

const { eventSubscriber } = RupayActivation;

const toggleModalState =
  ({ set }: StoreAccess<RupayActivationState>) =>
  (state: string): void => {
    if (Object.hasOwn(MODAL_STATE, state)) set(() => ({ modalState: state as ModalState }));
  };

let stopListening: Unsubscribe = () => {};
onSessionEnd(() => stopListening());

/**
 * Waits until the RuPay card is activated, and then starts the UPI setup. A second call replaces the first listener, so
 * that the setup starts only once.
 */
const continueAfterActivation =
  ({ set, get }: StoreAccess<RupayActivationState>) =>
  (): void => {
    stopListening();
    stopListening = eventSubscriber.addListener('RUPAY_ACTIVATION_SUCCESS', () => {
      get().forgetActivation();
      eventSubscriber.emitEvent(processTypes.SETUP);
    });
    set(() => ({ isAwaited: true }));
  };

/** Cancels the UPI setup that would start after the card's activation. */
const forgetActivation =
  ({ set }: StoreAccess<RupayActivationState>) =>
  (): void => {
    stopListening();
    set(() => ({ isAwaited: false, modalState: MODAL_STATE.HIDDEN }));
  };

const closeStatusModal =
  ({ set }: StoreAccess<RupayActivationState>) =>
  (): void =>
    set(() => ({ statusModalState: MODAL_STATE.HIDDEN, currentFlow: null }));

/** Restarts the UPI flow that failed. */
const retry =
  ({ set, get }: StoreAccess<RupayActivationState>) =>
  (): void => {
    const { currentProcessType } = get();
    set(() => ({ statusModalState: MODAL_STATE.LOADING }));
    if (currentProcessType) eventSubscriber.emitEvent(currentProcessType);
  };

/** Store for activating the RuPay card and for starting UPI flows. */
export const useRupayActivation = createSessionStore<RupayActivationState & Methods>((set, get) => ({
  ...initialState,
  ...methodsOf({ set, get }),
}));

function methodsOf(store: StoreAccess<RupayActivationState>) {
  return createMethods(store, {
    toggleModalState,
    checkEligibility,
    startActivation,
    continueAfterActivation,
    forgetActivation,
    closeStatusModal,
    retry,
  });
}
type Methods = ReturnType<typeof methodsOf>;

declare module '../../../ui/sheets/lazySheets' {
  interface LazySheetNames {
    RupayStatusModal: true;
  }
}

openLazySheetWhen(
  'RupayStatusModal',
  useRupayActivation,
  ({ statusModalState }) => statusModalState !== 'HIDDEN',
);
