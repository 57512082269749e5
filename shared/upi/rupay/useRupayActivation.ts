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
  /** The terms sheet of the activation page. */
  modalState: MODAL_STATE.HIDDEN as ModalState,
  /** Why the way into UPI stops, over whatever page is on top. */
  statusModalState: MODAL_STATE.HIDDEN as ModalState,
  /** With which UPI was last opened. */
  sessionTokenState: null as SessionTokenState | null,
  currentProcessType: null as string | null,
  /** The way into UPI that runs. What another one finds out no longer counts. */
  currentFlow: null as object | null,
  errorMessage: defaultErrorMessage,
  /** A UPI flow goes on once the card is active. */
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

/** A customer who came for UPI goes on with it once the card is active. One waits at a time, and once. */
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

/** For a customer who turns away from the card. */
const forgetActivation =
  ({ set }: StoreAccess<RupayActivationState>) =>
  (): void => {
    stopListening();
    set(() => ({ isAwaited: false, modalState: MODAL_STATE.HIDDEN }));
  };

/** Closes the notice; what was under way no longer opens anything. */
const closeStatusModal =
  ({ set }: StoreAccess<RupayActivationState>) =>
  (): void =>
    set(() => ({ statusModalState: MODAL_STATE.HIDDEN, currentFlow: null }));

/** Starts the flow again that the notice is about. */
const retry =
  ({ set, get }: StoreAccess<RupayActivationState>) =>
  (): void => {
    const { currentProcessType } = get();
    set(() => ({ statusModalState: MODAL_STATE.LOADING }));
    if (currentProcessType) eventSubscriber.emitEvent(currentProcessType);
  };

/** The RuPay card's activation, and the way into every UPI flow. */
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
