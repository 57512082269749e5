/*
 * Asks the backend how much of the bill may become EMIs and offers the answer as a shared reading.
 * The request takes the card product from GLOBAL_DATA, and the validator turns the answer into a
 * plan whose declared fields have been read by type.
 */
import { needed, recordValidator } from '../../core/errors/basicValidators';
import { flagAt, numberAt, recordAt, textAt } from '../../core/helpers/lookups';
import { cellOf } from '../../core/records/observable';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

/** Whether and how much of the bill may become EMIs, and what must be paid first. */
export interface BalanceEmiPlan {
  eligible: boolean;
  maxEligibleAmt: number;
  downPaymentType?: string;
  downPaymentAmt?: number;
  /** Why not, as a code and in words. */
  reason?: string;
  displayReason?: string;
  [detail: string]: unknown;
}

function planValidator(answer: unknown): BalanceEmiPlan {
  const plan = recordAt('data', recordValidator(answer));
  // A missing amount counts as 0, which also rules out the offer: an answer with `eligible: true`
  // and no amount becomes `eligible: false` over 0.
  const maxEligibleAmt = numberAt('maxEligibleAmt', plan) ?? 0;
  // The spread comes first so that the fields read below replace the raw ones of the same name.
  // Other details, such as planId, pass through unchecked.
  return {
    ...plan,
    // An offer over nothing is none.
    eligible: flagAt('eligible', plan) === true && maxEligibleAmt > 0,
    maxEligibleAmt,
    downPaymentType: textAt('downPaymentType', plan),
    downPaymentAmt: numberAt('downPaymentAmt', plan),
    reason: textAt('reason', plan),
    displayReason: textAt('displayReason', plan),
  };
}

export const balanceEmiPlan = createReading({
  async request() {
    const { cardProductId, cardProductEntityType } = GLOBAL_DATA;
    const entity = needed(cardProductId ?? undefined, 'card product');
    return new APIService(API_URLS.getPlanDetailsBalance, {
      pathParams: '/',
      queryParams: { entity, entityType: cardProductEntityType },
      validator: planValidator,
    }).sendRequest();
  },
  reloadFlags: [cellOf(GLOBAL_DATA, 'showBalanceEmiBannerDashboardHome')],
});
