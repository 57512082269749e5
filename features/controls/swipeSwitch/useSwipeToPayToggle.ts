import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { tellFailure } from '../../../core/errors/tellFailure';
import { checkForKey } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { createStore } from '../../../core/stores/createStore';
import { SWIPE2PAY } from '../approval/service/swipeToPayEnums';

export type SwitchState = 'ENABLED' | 'DISABLED';

interface SwipeToPaySwitch {
  /** Null until it was read, and for a customer who isn't offered swipe to pay. */
  state: SwitchState | null;
  isBtnLoading: boolean;
  getSwipeToState(): Promise<void>;
  /** Answers the state that was set, null when it stayed as it was. */
  handleToggleState(wanted: SwitchState): Promise<SwitchState | null>;
}

function stateOf(answer: unknown): SwitchState | null {
  const controls = checkForKey<{ type: string; state: SwitchState }[]>('controls', answer, true) ?? [];
  return controls.find(({ type }) => type === SWIPE2PAY)?.state ?? null;
}

/** A read that began before the last change tells what was before it. */
let changes = 0;

/** The customer's switch for swipe to pay, which is one for all cards. */
export const useSwipeToPayToggle = createStore<SwipeToPaySwitch>((set, get) => ({
  state: null,
  isBtnLoading: false,

  async getSwipeToState() {
    const before = changes;
    try {
      const state = await new APIService(API_URLS.getAcsControlsState, { validator: stateOf }).sendRequest();
      if (before === changes) set({ state });
    } catch (error) {
      if (before !== changes) return;
      // No switch rather than one that may say the wrong thing.
      set({ state: null });
      sendErrorToFirebase(`Error in getAcsControlState in QuorvelControls, ${error}`);
      catchSessionExpiredOrError(error, { sessionExpiredCallback: showSessionExpired });
    }
  },

  async handleToggleState(wanted) {
    if (get().isBtnLoading) return null;
    set({ isBtnLoading: true });
    try {
      const state = await new APIService(API_URLS.patchAcsControls, {
        method: 'PATCH',
        body: { cardToken: GLOBAL_DATA.cardToken, type: SWIPE2PAY, state: wanted },
        timeout: 8000,
        validator: stateOf,
      }).sendRequest();
      changes += 1;
      set({ state });
      return state;
    } catch (error) {
      changes += 1;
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
