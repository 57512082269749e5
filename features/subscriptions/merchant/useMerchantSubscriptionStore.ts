import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { MerchantPlan, MerchantPlans } from './Merchant';

/** Plan with all data that the payment page needs. */
export interface PlanToBuy extends MerchantPlan {
  itemNo: string;
  price: number;
  merchantName: string;
  shortDescription?: string;
}

interface State {
  /** Id of the merchant whose plans are shown. */
  itemNo?: string;
  currentPlanData?: PlanToBuy;
}

export const useMerchantSubscriptionStore = createSessionStore<State>(() => ({
  itemNo: undefined,
  currentPlanData: undefined,
}));

export const chooseMerchant = (itemNo: string) =>
  useMerchantSubscriptionStore.setState({ itemNo, currentPlanData: undefined });

/** Selects a plan. Returns false if the plan has no price and can't be bought. */
export function choosePlan(itemNo: string, merchant: MerchantPlans, plan: MerchantPlan): boolean {
  const { price } = plan;
  if (price === undefined) return false;
  const { name: merchantName, shortDescription } = merchant;
  useMerchantSubscriptionStore.setState({
    currentPlanData: { ...plan, price, itemNo, merchantName, shortDescription },
  });
  return true;
}
