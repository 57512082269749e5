import { needed, recordValidator } from '../../core/errors/basicValidators';
import { recordsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { SWIPE2PAY } from './approval/service/swipeToPayEnums';

export type SwitchState = 'ENABLED' | 'DISABLED';

/** How the switch stands in an answer; null where the customer isn't offered swipe to pay. */
export function switchIn(answer: unknown): SwitchState | null {
  const { controls = [] } = recordValidator(answer);
  const own = needed(recordsAt('', controls), 'controls').find(({ type }) => type === SWIPE2PAY);
  if (!own) return null;
  return needed(
    (['ENABLED', 'DISABLED'] as const).find((state) => state === own.state),
    'state',
  );
}

/** The customer's switch for swipe to pay, which is one for all cards. */
export const swipeSwitch = createReading({
  request: () => new APIService(API_URLS.getAcsControlsState, { validator: switchIn }).sendRequest(),
});
