import { recordValidator } from '../../core/errors/basicValidators';
import { flagAt, listAt, numberAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { LoanSelectionState } from './LoanSelectionState';

/** Whether the customer may borrow money on the card. */
export const loanOffer = createReading({
  request: () =>
    new APIService(API_URLS.plccEligibleData, {
      validator: recordValidator,
      formatter: (answer) => ({
        eligible: flagAt('eligible', answer) === true,
        hasPlans: (listAt('eligiblePlans', answer) ?? []).length > 0,
        maxEligibleAmt: numberAt('maxEligibleAmt', answer) ?? null,
      }),
    }).sendRequest(),
  keep({ eligible, maxEligibleAmt }) {
    if (eligible) LoanSelectionState.totalApprovedLimit = maxEligibleAmt;
  },
});
