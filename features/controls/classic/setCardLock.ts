import { recordValidator } from '../../../core/errors/basicValidators';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { SettingOutcome } from '../../../core/requests/changeSetting';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { CardDetails } from '../../../shared/card/details/CardDetails';
import { changeLock } from '../../../shared/controls/changeCard';

/**
 * Locks or unlocks a card. Returns true if the change was saved, false if it wasn't, and undefined if the result is
 * unknown. If the change failed, a toast says so.
 */
export async function setCardLock(
  { network, cardToken }: CardDetails,
  cardActions: 'LOCK' | 'UNLOCK',
  duration?: 'long',
): Promise<SettingOutcome['isInForce']> {
  const { isInForce, error } = await changeLock(network, cardActions, () =>
    new APIService(API_URLS.lockUnlockCard, {
      method: 'PUT',
      pathParams: `/${cardToken}`,
      body: { cardParams: { cardActions, cardHolderToken: GLOBAL_DATA.cardHolderToken } },
      successResp: [202],
      timeout: 8000,
      validator: recordValidator,
    }).sendRequest(),
  );
  if (isInForce === false) {
    sendErrorToFirebase(`Error in lockUnlockCard in LockCard, ${error}`);
    const wrong = 'Something went wrong';
    showErrorToast(error, { 400: wrong, 404: wrong }, 'Service Unavailable', duration);
  }
  return isInForce;
}
