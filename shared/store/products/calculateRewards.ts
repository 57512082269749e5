import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/**
 * Returns the reward points that the customer earns with a purchase. Returns 0 if the customer earns another kind of
 * reward.
 */
export const calculateRewards = (itemNo: string, amount: number): Promise<number> =>
  new APIService(API_URLS.calculateStoreRewards, {
    method: APIService.requestMethods.POST,
    body: { amount, itemNo },
    validator: (answer) =>
      stringAt('rewardType', answer) === 'POINTS' ? (amountAt('rewardValueInAmount', answer) ?? 0) : 0,
  }).sendRequest();
