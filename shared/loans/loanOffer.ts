import { recordWith, required } from '../../core/errors/basicValidators';
import { booleanAt, objectsAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { type PlanId, planIdAt } from '../emi/conversion/PreConversionData';
import { type Charge, chargesOf, numbersAt } from '../emi/EmiPlan';

export interface LoanPlan {
  planId?: PlanId;
  planUid?: PlanId;
  segmentUid?: PlanId;
  /** Minimum loan amount in rupees. 0 if there is no minimum. */
  minWithdrawalLimit: number;
  /** Suggested loan amounts in rupees. */
  amountList: readonly number[];
  charges: readonly Charge[];
}

export interface LoanOffer {
  eligible: boolean;
  /** Maximum loan amount in rupees. */
  totalApprovedLimit: number;
  /** Undefined if the customer can't take a loan. */
  plan?: LoanPlan;
}

const loanPlanOf = (record: object): LoanPlan => ({
  planId: planIdAt('planId', record),
  planUid: planIdAt('planUid', record),
  segmentUid: planIdAt('segmentUid', record),
  minWithdrawalLimit: amountAt('minAmt', record) ?? 0,
  amountList: numbersAt('suggestedAmounts', record),
  charges: chargesOf(record),
});

function loanOfferOf(answer: unknown): LoanOffer {
  const eligible = booleanAt('eligible', recordWith('eligible', 'eligiblePlans')(answer)) === true;
  const most = amountAt('maxEligibleAmt', answer);
  const [plan] = objectsAt('eligiblePlans', answer) ?? [];
  return {
    eligible,
    totalApprovedLimit: (eligible && plan ? required(most, 'maxEligibleAmt') : most) ?? 0,
    plan: plan && loanPlanOf(plan),
  };
}

/** Loan that the customer can take on the card. */
export const loanOffer = createQuery({
  request: () => new APIService(API_URLS.plccEligibleData, { validator: loanOfferOf }).sendRequest(),
});

export const mayBorrow = ({ eligible, plan }: LoanOffer): boolean => eligible && plan !== undefined;
