import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { type PlanId, planIdAt } from '../../../shared/emi/conversion/PreConversionData';

/** The plan for the bill that waits for its first payment. */
export interface AwaitedPlan {
  planId?: PlanId;
  tenure: number;
  tenureUnit: string;
  amount: number;
}

function parsed(requestData: unknown): unknown {
  try {
    return typeof requestData === 'string' ? JSON.parse(requestData) : requestData;
  } catch {
    return undefined;
  }
}

/** As the backend has noted it, which may be a text; undefined for one that lacks its amount or its tenure. */
export function awaitedPlanOf(requestData: unknown): AwaitedPlan | undefined {
  const data = parsed(requestData);
  const tenure = amountAt('tenure', data);
  const amount = amountAt('amount', data);
  if (!tenure || !amount) return undefined;
  return {
    planId: planIdAt('planId', data),
    tenure,
    tenureUnit: stringAt('tenureUnit', data) ?? 'M',
    amount,
  };
}
