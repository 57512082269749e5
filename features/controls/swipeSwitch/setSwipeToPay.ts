/*
 * Saves the Swipe to Pay state through changeSetting, which gets the request, the query that holds
 * the state and a test for whether the wanted state is in force. The outcome has three values:
 * true, false and undefined for unknown.
 */
import { required } from '../../../core/errors/basicValidators';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { changeSetting } from '../../../core/requests/changeSetting';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SWIPE2PAY } from '../../../shared/controls/approval/service/swipeToPayEnums';
import { type SwitchState, swipeSwitch, switchIn } from '../../../shared/controls/swipeSwitch';

const send = (state: SwitchState) =>
  new APIService(API_URLS.patchAcsControls, {
    method: 'PATCH',
    body: { cardToken: GLOBAL_DATA.cardToken, type: SWIPE2PAY, state },
    timeout: 8000,
    // A mismatch becomes undefined instead of false, so that `required` sees a missing value.
    // Asked for DISABLED and answered ENABLED, the comparison yields false and then undefined.
    validator: (answer) => required(switchIn(answer) === state || undefined, 'state'),
  }).sendRequest();

/** Switches Swipe to Pay on or off. Returns true if the backend has confirmed the change. */
export async function setSwipeToPay(wanted: SwitchState): Promise<boolean> {
  const { isInForce, error } = await changeSetting({
    id: 'swipe to pay',
    send: () => send(wanted),
    query: swipeSwitch,
    isInForce: (now) => now === wanted,
    note: () => swipeSwitch.updateData(() => wanted),
    texts: {
      made: `Swipe to Pay is ${wanted === 'ENABLED' ? 'on' : 'off'}`,
      notMade: `We couldn’t turn ${wanted === 'ENABLED' ? 'on' : 'off'} Swipe to Pay. Please try again.`,
    },
  });
  // Compares with false explicitly, so an unknown outcome is neither logged nor reported here as
  // an error.
  if (isInForce === false) {
    sendErrorToFirebase(`Error in patchAcsControlsState in QuorvelControls, ${error}`);
    showErrorToast(error, {}, 'Error in Service');
  }
  return isInForce === true;
}
