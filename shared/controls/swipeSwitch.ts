import { recordValidator, required } from '../../core/errors/basicValidators';
import { objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { SWIPE2PAY } from './approval/service/swipeToPayEnums';

export type SwitchState = 'ENABLED' | 'DISABLED';

/** How the switch stands in an answer; null where the customer isn't offered swipe to pay. */
export function switchIn(answer: unknown): SwitchState | null {
  const { controls = [] } = recordValidator(answer);
  const own = required(objectsAt('', controls), 'controls').find(({ type }) => type === SWIPE2PAY);
  if (!own) return null;
  return required(
    (['ENABLED', 'DISABLED'] as const).find((state) => state === own.state),
    'state',
  );
}

/** The customer's switch for swipe to pay, which is one for all cards. */
export const swipeSwitch = createQuery({
  request: () => new APIService(API_URLS.getAcsControlsState, { validator: switchIn }).sendRequest(),
});
