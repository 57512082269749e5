import { required } from '../../../core/errors/basicValidators';
import { checkForKey, numberAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { LatestStage } from '../../../shared/repayment/RepaymentOfferState';

/** Fetches the last repayment offer that the customer has accepted, and its progress. */
export const getLattestStage = (): Promise<LatestStage & { message?: string }> =>
  new APIService(API_URLS.repaymentLatestStage, {
    validator(answer) {
      const stage = required(objectAt('data', answer), 'data');
      // Uses `checkForKey`, because the other lookup functions would treat the dot in this field's name as a path.
      const plan = checkForKey('DigitalResponses.data', stage, true);
      return {
        downPaymentReceived: numberAt('downPaymentReceived', stage) ?? 0,
        offer: stringAt('offerKey', stage),
        message: stringAt('message', stage),
        amount: amountAt('monthlyAmount', plan),
        term: amountAt('selectedTenure.term', plan),
      };
    },
  }).sendRequest();
