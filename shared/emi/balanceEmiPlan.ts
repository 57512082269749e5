import { recordValidator } from '../../core/errors/basicValidators';
import { booleanAt, numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';
import { askForCardProduct } from './askForCardProduct';
import { notifyEmiReason } from './bill/notifyEmiReason';
import { type PlanId, planIdAt } from './conversion/PreConversionData';

interface BalanceEmiPlan {
  eligible: boolean;
  maxEligibleAmt: number;
  planId?: PlanId;
  entityId?: PlanId;
  downPaymentType?: string;
  downPaymentAmt?: number;
  dueDate?: string;
  /** Reason why the bill can't be converted, as text for the customer. "" if the backend sends no reason. */
  displayReason: string;
  [detail: string]: unknown;
}

function planValidator(answer: unknown): BalanceEmiPlan {
  const plan = objectAt('data', recordValidator(answer));
  const maxEligibleAmt = numberAt('maxEligibleAmt', plan) ?? 0;
  // An amount of 0 means that the bill can't be converted.
  const eligible = booleanAt('eligible', plan) === true && maxEligibleAmt > 0;
  const hasReason = !eligible && stringAt('reason', plan) !== undefined;
  return {
    ...plan,
    eligible,
    maxEligibleAmt,
    planId: planIdAt('planId', plan),
    entityId: planIdAt('entityId', plan),
    downPaymentType: stringAt('downPaymentType', plan),
    downPaymentAmt: numberAt('downPaymentAmt', plan),
    dueDate: stringAt('dueDate', plan),
    displayReason: (hasReason && stringAt('displayReason', plan)) || '',
  };
}

export const balanceEmiPlan = createQuery({
  request: () => askForCardProduct(API_URLS.getPlanDetailsBalance, planValidator),
  onData({ eligible }) {
    // Deletes the customer's request to be notified when the bill can be converted to EMIs, because this is possible
    // now.
    if (eligible) notifyEmiReason.forget();
  },
});
billQueries.push(balanceEmiPlan);
