import { useCallback, useEffect, useRef, useState } from 'react';
import { calculateRewards } from '../products/calculateRewards';

interface Bonus {
  /**
   * Reward points that the customer earns with the purchase. Undefined if there are none, or while they are loading for
   * the first time.
   */
  points?: number;
  isLoading: boolean;
}

const nothing: Bonus = { isLoading: false };

/**
 * Fetches the reward points that the customer earns with a purchase. Only the response to the latest request is used.
 */
export function useRewardCalculator() {
  const [bonus, setBonus] = useState(nothing);
  const newest = useRef<object>(undefined);

  const calculateRewardPoint = useCallback(async (itemNo: string, amount: number): Promise<void> => {
    const question = {};
    newest.current = question;
    setBonus(({ points }) => ({ points, isLoading: true }));
    const points = await calculateRewards(itemNo, amount).catch(() => 0);
    if (newest.current === question) setBonus({ points: points || undefined, isLoading: false });
  }, []);

  const hideRewardPoints = useCallback(() => {
    newest.current = undefined;
    setBonus(nothing);
  }, []);
  useEffect(() => hideRewardPoints, [hideRewardPoints]);

  return { bonus, calculateRewardPoint, hideRewardPoints };
}
