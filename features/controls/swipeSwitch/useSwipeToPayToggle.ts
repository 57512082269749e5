import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { checkForKey } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { createStore } from '../../../core/stores/createStore';
import { SWIPE2PAY } from '../approval/service/swipeToPayEnums';
import { tellFailure } from '../tellFailure';

type SwitchState = 'ENABLED' | 'DISABLED';

interface SwipeToPaySwitch {
  /** Null until it was read, and for a customer who isn't offered swipe to pay. */
  state: SwitchState | null;
  isBtnLoading: boolean;
  getSwipeToState(): Promise<void>;
  /** Sets the other state. Answers the state that was set, null when it stayed as it was. */
  handleToggleState(): Promise<SwitchState | null>;
}

function stateOf(answer: unknown): SwitchState | null {
  const controls = checkForKey<{ type: string; state: SwitchState }[]>('controls', answer, true) ?? [];
  return controls.find(({ type }) => type === SWIPE2PAY)?.state ?? null;
}

/** The customer's switch for swipe to pay, which is one for all cards. */
export const useSwipeToPayToggle = createStore<SwipeToPaySwitch>((set, get) => ({
  state: null,
  isBtnLoading: false,

  async getSwipeToState() {
    try {
      set({
        state: await new APIService(API_URLS.getAcsControlsState, { validator: stateOf }).sendRequest(),
      });
    } catch (error) {
      // No switch rather than one that may say the wrong thing.
      set({ state: null });
      sendErrorToFirebase(`Error in getAcsControlState in QuorvelControls, ${error}`);
      catchSessionExpiredOrError(error, { sessionExpiredCallback: showSessionExpired });
    }
  },

  async handleToggleState() {
    const { state: before, isBtnLoading } = get();
    if (!before || isBtnLoading) return null;
    set({ isBtnLoading: true });
    try {
      const state = await new APIService(API_URLS.patchAcsControls, {
        method: 'PATCH',
        body: {
          cardToken: GLOBAL_DATA.cardToken,
          type: SWIPE2PAY,
          state: before === 'ENABLED' ? 'DISABLED' : 'ENABLED',
        },
        timeout: 8000,
        validator: stateOf,
      }).sendRequest();
      set({ state });
      return state;
    } catch (error) {
      sendErrorToFirebase(`Error in patchAcsControlsState in QuorvelControls, ${error}`);
      tellFailure(error, { 500: 'Service Unavailable' }, 'Error in Service');
      // Without an answer the change may have been made all the same.
      get().getSwipeToState();
      return null;
    } finally {
      set({ isBtnLoading: false });
    }
  },
}));
