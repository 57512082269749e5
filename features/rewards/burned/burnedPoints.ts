import { required } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { dayAhead } from '../history/dayAhead';
import { usedRow } from '../history/HistoryRow';

const rowsIn = (answer: unknown) =>
  required(objectsAt('rewardPointsBurned', answer), 'rewardPointsBurned').flatMap(usedRow);

/** All redemptions of reward points. */
export const burnedPoints = createQuery({
  request: () =>
    new APIService(`${API_URLS.rewardPointsBurned}/?endDate=${dayAhead(1)}`, {
      validator: rowsIn,
    }).sendRequest(),
});

/** Returns the redemptions that match the text. The backend returns status 204 if there are none. */
export const searchBurnedPoints = (text: string) =>
  new APIService(
    `${API_URLS.searchRewardPointsBurned}/?key=${encodeURIComponent(text)}&endDate=${dayAhead(1)}`,
    { successResp: [200, 204], validator: (answer, { status }) => (status === 204 ? [] : rowsIn(answer)) },
  ).sendRequest();
