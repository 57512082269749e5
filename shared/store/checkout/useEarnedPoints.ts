import { useEffect } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import type { OrderData } from '../payment/orderBody';
import { useRewardCalculator } from '../points/useRewardCalculator';
import { type Choice, getPaymentDetails } from './choice';

const DEBOUNCE_MS = 400;

/**
 * Returns the reward points that the customer earns with a purchase. Amounts that are paid with points earn no new
 * points.
 */
export function useEarnedPoints(order: OrderData, choice: Choice): number | undefined {
  const { bonus, calculateRewardPoint, hideRewardPoints } = useRewardCalculator();
  const used = choice.by === 'fullAmount' ? choice.points : undefined;
  // `order.rewardPoints` was calculated for the full price, so it is only valid if the customer uses no points.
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
