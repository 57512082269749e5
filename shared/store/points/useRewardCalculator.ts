import { useCallback, useEffect, useRef, useState } from 'react';
import { calculateRewards } from '../products/calculateRewards';

interface Bonus {
  /** Reward points that the purchase earns. Undefined if there are none, or before they are loaded. */
  points?: number;
  isLoading: boolean;
}

const nothing: Bonus = { isLoading: false };

/** Loads the reward points that a purchase earns. Responses to earlier requests are ignored. */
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
