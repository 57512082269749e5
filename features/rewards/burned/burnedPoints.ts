import { required } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { dayAhead } from '../history/dayAhead';
import { usedRow } from '../history/HistoryRow';

const rowsIn = (answer: unknown) =>
  required(objectsAt('rewardPointsBurned', answer), 'rewardPointsBurned').flatMap(usedRow);

/** Query for everything that the customer has ever paid with reward points. */
export const burnedPoints = createQuery({
  request: () =>
    new APIService(`${API_URLS.rewardPointsBurned}/?endDate=${dayAhead(1)}`, {
      validator: rowsIn,
    }).sendRequest(),
});

/**
 * Searches the history of redeemed reward points. If nothing matches `text`, the backend returns status 204 and this
 * function returns an empty list.
 */
export const searchBurnedPoints = (text: string) =>
  new APIService(
    `${API_URLS.searchRewardPointsBurned}/?key=${encodeURIComponent(text)}&endDate=${dayAhead(1)}`,
    { successResp: [200, 204], validator: (answer, { status }) => (status === 204 ? [] : rowsIn(answer)) },
  ).sendRequest();
