import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { MerchantPlan, MerchantPlans } from './Merchant';

/** All that the payment page shows and orders. */
export interface PlanToBuy extends MerchantPlan {
  itemNo: string;
  price: number;
  merchantName: string;
  shortDescription?: string;
}

interface State {
  /** The merchant whose plans are looked at. */
  itemNo?: string;
  /** What is being bought. */
  currentPlanData?: PlanToBuy;
}

/** How far somebody has got with a merchant's subscription. */
export const useMerchantSubscriptionStore = createSessionStore<State>(() => ({
  itemNo: undefined,
  currentPlanData: undefined,
}));

/** What was chosen before counts no more. */
export const chooseMerchant = (itemNo: string) =>
  useMerchantSubscriptionStore.setState({ itemNo, currentPlanData: undefined });

/** Returns whether the plan can be bought. */
export function choosePlan(itemNo: string, merchant: MerchantPlans, plan: MerchantPlan): boolean {
  const { price } = plan;
  if (price === undefined) return false;
  const { name: merchantName, shortDescription } = merchant;
  useMerchantSubscriptionStore.setState({
    currentPlanData: { ...plan, price, itemNo, merchantName, shortDescription },
  });
  return true;
}
