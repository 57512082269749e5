import { recordValidator } from '../../core/errors/basicValidators';
import { flagAt, numberAt, recordAt, textAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { createReading } from '../../core/requests/createReading';
import { billReadings } from '../cardBill/billReadings';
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
  /** Why not, in words; empty where the company gives no reason. */
  displayReason: string;
  [detail: string]: unknown;
}

function planValidator(answer: unknown): BalanceEmiPlan {
  const plan = recordAt('data', recordValidator(answer));
  const maxEligibleAmt = numberAt('maxEligibleAmt', plan) ?? 0;
  // An offer over nothing is none.
  const eligible = flagAt('eligible', plan) === true && maxEligibleAmt > 0;
  const hasReason = !eligible && textAt('reason', plan) !== undefined;
  return {
    ...plan,
    eligible,
    maxEligibleAmt,
    planId: planIdAt('planId', plan),
    entityId: planIdAt('entityId', plan),
    downPaymentType: textAt('downPaymentType', plan),
    downPaymentAmt: numberAt('downPaymentAmt', plan),
    dueDate: textAt('dueDate', plan),
    displayReason: (hasReason && textAt('displayReason', plan)) || '',
  };
}

export const balanceEmiPlan = createReading({
  request: () => askForCardProduct(API_URLS.getPlanDetailsBalance, planValidator),
  keep({ eligible }) {
    // What the customer wanted to be told has come.
    if (eligible) notifyEmiReason.forget();
  },
});
billReadings.push(balanceEmiPlan);
