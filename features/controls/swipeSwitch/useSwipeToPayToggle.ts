/*
 * Keeps a store that changes Swipe to Pay and holds a busy flag meanwhile. handleToggleState hands
 * `change` the request and a way to read the switch again, then reports an error if the wanted
 * state is known not to be in force.
 */
import { tellFailure } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createStore } from '../../../core/stores/createStore';
import { SWIPE2PAY } from '../../../shared/controls/approval/service/swipeToPayEnums';
import { change } from '../../../shared/controls/changeCard';
import { type SwitchState, swipeSwitch, switchIn } from '../../../shared/controls/swipeSwitch';

interface SwipeToPaySwitch {
  isBtnLoading: boolean;
  /** Whether the switch stands so now. */
  handleToggleState: (wanted: SwitchState) => Promise<boolean>;
}

async function send(state: SwitchState): Promise<void> {
  const taken = await new APIService(API_URLS.patchAcsControls, {
    method: 'PATCH',
    body: { cardToken: GLOBAL_DATA.cardToken, type: SWIPE2PAY, state },
    timeout: 8000,
    validator: switchIn,
  }).sendRequest();
  // Stores the state found in the backend's answer, not the one that was requested.
  swipeSwitch.change(() => taken);
}

/** Changes the switch, of which `swipeSwitch` knows how it stands. */
export const useSwipeToPayToggle = createStore<SwipeToPaySwitch>((set, get) => ({
  isBtnLoading: false,

  async handleToggleState(wanted) {
    // The flag lives in the store, so a second call from any component returns false at once and
    // sends nothing.
    if (get().isBtnLoading) return false;
    set({ isBtnLoading: true });
    const { isInForce, error } = await change(
      () => send(wanted),
      async () => (await swipeSwitch.readAgain()) === wanted,
    );
    set({ isBtnLoading: false });
    // An undefined outcome shows no message, yet the method still returns false for it.
    if (isInForce === false) {
      sendErrorToFirebase(`Error in patchAcsControlsState in QuorvelControls, ${error}`);
      tellFailure(error, {}, 'Error in Service');
    }
    return isInForce === true;
  },
}));
