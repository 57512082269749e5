import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { ConversionRequest } from './convertToInstalments';

/**
 * State of a conversion to EMIs after the down payment has arrived. "converting": the request is running. "refused":
 * the backend has refused, and the customer can try again without another payment. "over": the conversion has ended.
 */
export type PlanState = 'converting' | 'refused' | 'over';

interface PaidPlan {
  /** EMI plan with the tenure that the customer selected last. The down payment starts the conversion to this plan. */
  plan: ConversionRequest;
  /**
   * State of the conversion to EMIs. Undefined until the down payment has arrived, because the conversion only starts
   * then.
   */
  state?: PlanState;
}

/** EMI plans for which the customer has started the down payment in this session, by the key that `keyOf` returns. */
export const usePlans = createSessionStore<Record<string, PaidPlan | undefined>>(() => ({}));

export type PlanKey = Pick<ConversionRequest, 'txnId' | 'planId' | 'amount'>;

/**
 * Returns the key of an EMI plan. The key doesn't contain the tenure, because a purchase must only be converted once,
 * even if the customer selects another tenure after a cancelled down payment.
 */
export const keyOf = ({ txnId, planId, amount }: PlanKey): string => txnId ?? `${planId} ${amount}`;

/**
 * Returns the id of the purchase that an EMI plan is for, because the backend returns the plan without this id. Returns
 * undefined for the plan of a bill, and if it isn't clear which purchase of this session the plan belongs to.
 */
export function purchaseIdOf(plan: Omit<PlanKey, 'txnId'>): string | undefined {
  const key = keyOf(plan);
  const alike = Object.values(usePlans.getState()).filter(
    (each) => each && each.state !== 'over' && keyOf({ ...each.plan, txnId: undefined }) === key,
  );
  return alike.length === 1 ? alike[0]?.plan.txnId : undefined;
}
