import { dataValidator } from '../../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { dayAhead } from '../history/dayAhead';

/**
 * Returns the number of payments in the customer's history that used exactly `points` reward points. If this number has
 * increased, a new payment was successful.
 */
export const timesUsed = (points: number): Promise<number> =>
  new APIService(`${API_URLS.redemptionHistory}/?endDate=${dayAhead(1)}`, {
    validator: (answer) =>
      (objectsAt('redemptionHistory', dataValidator(answer)) ?? []).filter(
        (row) => numberAt('rewardPoints', row) === points && booleanAt('credit', row) !== true,
      ).length,
  }).sendRequest();
