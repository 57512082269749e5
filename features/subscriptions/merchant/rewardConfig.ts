import { sumRupees } from '../../../core/helpers/money';
import type { PaymentFlowOptions } from '../../../shared/store/payment/PaymentFlow';
import {
  canUsePoints,
  getMaxUsablePoints,
  type PointsOffer,
  valueOfPoints,
} from '../../../shared/store/points/pointsOffer';
import type { PlanToBuy } from './useMerchantSubscriptionStore';

/** What the customer's points may pay of a plan. */
export interface SubscriptionRewardConfig {
  eligibleForRewards: boolean;
  showRewardSection: boolean;
  totalPoints: number;
  minUsablePoints: number;
  /** All that may be used are. */
  maxUsablePoints: number;
  /** In rupees. */
  rewardsValue: number;
  finalDiscountedPrice: number;
}

/** Without an offer nobody knows of points, and none are used. */
export function rewardConfigOf(
  { price, payWithRewardsEnabled }: Pick<PlanToBuy, 'price' | 'payWithRewardsEnabled'>,
  offer: PointsOffer | undefined,
): SubscriptionRewardConfig {
  const isOffered = payWithRewardsEnabled && offer !== undefined;
  const isEligible = isOffered && canUsePoints(price, offer);
  const points = isEligible ? getMaxUsablePoints(price, offer) : 0;
  const rewardsValue = isEligible ? valueOfPoints(points, offer) : 0;
  return {
    eligibleForRewards: isEligible,
    showRewardSection: isOffered,
    totalPoints: offer?.totalAvailableRewardPoints ?? 0,
    minUsablePoints: offer?.minUsablePoints ?? 0,
    maxUsablePoints: points,
    rewardsValue,
    finalDiscountedPrice: sumRupees([price, -rewardsValue]),
  };
}

/** The order for what is on the screen. */
export const getOrderPayload = (
  { itemNo, planId, price }: PlanToBuy,
  { maxUsablePoints }: SubscriptionRewardConfig,
  arePointsUsed: boolean,
): PaymentFlowOptions => ({
  flowType: 'PAYMENT',
  service: 'STORE',
  itemNo,
  ...(planId !== undefined && { planId }),
  amount: price,
  paymentConsent: true,
  payWithRewardPoints: arePointsUsed ? maxUsablePoints : 0,
});
