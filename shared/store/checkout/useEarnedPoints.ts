import { useEffect } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import type { OrderData } from '../payment/orderBody';
import { useRewardCalculator } from '../points/useRewardCalculator';
import { type Choice, getPaymentDetails } from './choice';

const DEBOUNCE_MS = 400;

/** Returns the reward points that a purchase earns. The part that is paid with points earns none. */
export function useEarnedPoints(order: OrderData, choice: Choice): number | undefined {
  const { bonus, calculateRewardPoint, hideRewardPoints } = useRewardCalculator();
  const used = choice.by === 'fullAmount' ? choice.points : undefined;
  // `order.rewardPoints` is the number for the full price, so it is only valid if the customer uses no points.
  const isKnown = !used && order.rewardPoints !== undefined;
  const itemNo = idAt('itemNo', order) ?? '';
  const { totalAmount } = getPaymentDetails(amountAt('amount', order) ?? 0, {
    by: 'fullAmount',
    points: used,
  });

  useEffect(() => {
    if (isKnown) return hideRewardPoints();
    const timer = setTimeout(() => calculateRewardPoint(itemNo, totalAmount), DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, [isKnown, itemNo, totalAmount, calculateRewardPoint, hideRewardPoints]);

  if (isKnown) return amountAt('rewardPoints', order);
  return bonus.isLoading ? undefined : bonus.points;
}
