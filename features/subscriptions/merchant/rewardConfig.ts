import { sumRupees } from '../../../core/helpers/money';
import type { PaymentFlowOptions } from '../../../shared/store/payment/PaymentFlow';
import {
  canUsePoints,
  getMaxUsablePoints,
  type PointsOffer,
  valueOfPoints,
} from '../../../shared/store/points/pointsOffer';
import type { PlanToBuy } from './useMerchantSubscriptionStore';

/** Reward points that the customer can use for a plan. */
export interface SubscriptionRewardConfig {
  eligibleForRewards: boolean;
  showRewardSection: boolean;
  totalPoints: number;
  minUsablePoints: number;
  /** Highest number of points for this plan. The customer uses all of them or none. */
  maxUsablePoints: number;
  /** Discount in rupees. */
  rewardsValue: number;
  finalDiscountedPrice: number;
}

/**
 * Calculates the discount for reward points. If the points couldn't be loaded, `offer` is undefined and the discount is
 * 0.
 */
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

/**
 * Returns the order data for a subscription plan. If `arePointsUsed` is true, the customer also pays with reward
 * points.
 */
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
