import { arrayAt, booleanAt, stringAt } from '../../../core/helpers/lookups';
import { type CategoryPointDetail, categoriesIn } from '../../rewards/points/summaries';

/** One of the three spending categories that the customer needs to unlock 5X points. */
export interface CategorySlot {
  /** Name of the category, or a placeholder such as "Category 2". */
  category: string;
  isCategory: boolean;
  /** True if this is the third category, which unlocks 5X. */
  isUnlocked: boolean;
  actualPoints: number;
}

/** One of the two categories that earn 5 times the reward points. */
export interface TopCategory extends CategoryPointDetail {
  /** Points without the multiplier. */
  rewardPoints: number;
  /** Additional points from the multiplier. */
  multipliedPoints: number;
  topText: string;
}

export interface FiveXData {
  topCategories: readonly CategorySlot[];
  /** Number of categories that are still needed. */
  moreCategoriesToTransact: number;
  fiveXpoints: readonly TopCategory[];
  /** Points of the two top categories, including the multiplier. */
  totalPoints: number;
  eligible5x: boolean;
  /** Date when the additional points are credited. */
  processDate5x?: string;
}

const SLOTS = [0, 1, 2];

function slotOf(detail: CategoryPointDetail | undefined, place: number): CategorySlot {
  const { category = 'Other', actualPoints = 0 } = detail ?? {};
  const hasPoints = actualPoints > 0;
  // The third category only unlocks the multiplier. Its own points aren't multiplied.
  const isUnlocked = hasPoints && place === 2;
  return {
    category: isUnlocked ? 'Unlocked' : hasPoints ? category : `Category ${place + 1}`,
    isCategory: hasPoints && !isUnlocked,
    isUnlocked,
    actualPoints,
  };
}

/** Returns the customer's progress towards 5X points this month. Undefined if the response contains no categories. */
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
