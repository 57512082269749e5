import { arrayAt, booleanAt, stringAt } from '../../../core/helpers/lookups';
import { type CategoryPointDetail, categoriesIn } from '../../rewards/points/summaries';

/** One of three spending categories. Customers unlock 5X reward points when they have bought something in all three. */
export interface CategorySlot {
  /** Name of the category. If the customer hasn't bought anything in it yet, a placeholder such as "Category 2". */
  category: string;
  isCategory: boolean;
  /**
   * True for the third category if the customer has bought something in it, because this purchase unlocks 5X reward
   * points. Always false for the first two categories.
   */
  isUnlocked: boolean;
  actualPoints: number;
}

/** One of the two spending categories that earn 5 times the reward points. */
export interface TopCategory extends CategoryPointDetail {
  /** Reward points without the 5X bonus. */
  rewardPoints: number;
  /** Additional reward points from the 5X bonus: four times the normal points. */
  multipliedPoints: number;
  topText: string;
}

export interface FiveXData {
  topCategories: readonly CategorySlot[];
  /** Number of categories in which the customer must still buy something to unlock 5X reward points. */
  moreCategoriesToTransact: number;
  fiveXpoints: readonly TopCategory[];
  /** Reward points of the two top categories, including the 5X bonus. */
  totalPoints: number;
  eligible5x: boolean;
  /** Date when the 5X bonus is credited. */
  processDate5x?: string;
}

const SLOTS = [0, 1, 2];

function slotOf(detail: CategoryPointDetail | undefined, place: number): CategorySlot {
  const { category = 'Other', actualPoints = 0 } = detail ?? {};
  const hasPoints = actualPoints > 0;
  // Purchases in the third category only unlock the 5X bonus. They don't earn the bonus themselves.
  const isUnlocked = hasPoints && place === 2;
  return {
    category: isUnlocked ? 'Unlocked' : hasPoints ? category : `Category ${place + 1}`,
    isCategory: hasPoints && !isUnlocked,
    isUnlocked,
    actualPoints,
  };
}

/**
 * Returns the customer's progress towards 5X reward points in a month. Returns undefined if the response contains no
 * spending categories.
 */
export function format5xData(summary: unknown): FiveXData | undefined {
  if (!arrayAt('categoryPointDetails', summary)) return undefined;
  const details = categoriesIn(summary);
  const topCategories = SLOTS.map((place) => slotOf(details[place], place));
  const fiveXpoints = details.slice(0, 2).flatMap((detail, place) => {
    const { actualPoints, rewardPoints = actualPoints } = detail;
    if (actualPoints === undefined || rewardPoints === undefined) return [];
    const topText = `Top Category ${place + 1}`;
    return { ...detail, rewardPoints, multipliedPoints: actualPoints * 4, topText };
  });
  return {
    topCategories,
    moreCategoriesToTransact: topCategories.filter(({ actualPoints }) => actualPoints <= 0).length,
    fiveXpoints,
    totalPoints: fiveXpoints.reduce((sum, { actualPoints = 0 }) => sum + actualPoints * 5, 0),
    eligible5x: booleanAt('eligible5x', summary) === true,
    processDate5x: stringAt('processDate5x', summary),
  };
}
