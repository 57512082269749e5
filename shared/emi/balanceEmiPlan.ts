import { recordValidator } from '../../core/errors/basicValidators';
import { booleanAt, numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';
import { askForCardProduct } from './askForCardProduct';
import { notifyEmiReason } from './bill/notifyEmiReason';
import { type PlanId, planIdAt } from './conversion/PreConversionData';

/** Whether and how much of the bill may become EMIs, and what must be paid first. */
interface BalanceEmiPlan {
  eligible: boolean;
  maxEligibleAmt: number;
  planId?: PlanId;
  entityId?: PlanId;
  downPaymentType?: string;
  downPaymentAmt?: number;
  /** The bill's. */
  dueDate?: string;
  /** Why not, in words; empty where the backend gives no reason. */
  displayReason: string;
  [detail: string]: unknown;
}

function planValidator(answer: unknown): BalanceEmiPlan {
  const plan = objectAt('data', recordValidator(answer));
  const maxEligibleAmt = numberAt('maxEligibleAmt', plan) ?? 0;
  // An offer over nothing is none.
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
    // What the customer wanted to be told has come.
    if (eligible) notifyEmiReason.forget();
  },
});
billQueries.push(balanceEmiPlan);
