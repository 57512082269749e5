import { useEffect } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import type { OrderData } from '../payment/orderBody';
import { useRewardCalculator } from '../points/useRewardCalculator';
import { type Choice, getPaymentDetails } from './choice';

/** Milliseconds without a further digit. */
const PAUSE = 400;

/** The points that a purchase brings. What points pay themselves brings none. */
export function useEarnedPoints(order: OrderData, choice: Choice): number | undefined {
  const { bonus, calculateRewardPoint, hideRewardPoints } = useRewardCalculator();
  const used = choice.by === 'fullAmount' ? choice.points : undefined;
  // Its host may have asked already for the whole price.
  const isKnown = !used && order.rewardPoints !== undefined;
  const itemNo = idAt('itemNo', order) ?? '';
  const { totalAmount } = getPaymentDetails(amountAt('amount', order) ?? 0, {
    by: 'fullAmount',
    points: used,
  });

  useEffect(() => {
    if (isKnown) return hideRewardPoints();
    const timer = setTimeout(() => calculateRewardPoint(itemNo, totalAmount), PAUSE);
    return () => clearTimeout(timer);
  }, [isKnown, itemNo, totalAmount, calculateRewardPoint, hideRewardPoints]);

  if (isKnown) return amountAt('rewardPoints', order);
  return bonus.isLoading ? undefined : bonus.points;
}
