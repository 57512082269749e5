import { recordValidator, required } from '../../core/errors/basicValidators';
import { objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { SWIPE2PAY } from './approval/service/swipeToPayEnums';

export type SwitchState = 'ENABLED' | 'DISABLED';

/** Returns the state of the Swipe to Pay switch, or null if Swipe to Pay isn't available to the customer. */
export function switchIn(answer: unknown): SwitchState | null {
  const { controls = [] } = recordValidator(answer);
  const own = required(objectsAt('', controls), 'controls').find(({ type }) => type === SWIPE2PAY);
  if (!own) return null;
  return required(
    (['ENABLED', 'DISABLED'] as const).find((state) => state === own.state),
    'state',
  );
}

/** State of the customer's Swipe to Pay switch. It applies to all cards. */
export const swipeSwitch = createQuery({
  request: () => new APIService(API_URLS.getAcsControlsState, { validator: switchIn }).sendRequest(),
});
