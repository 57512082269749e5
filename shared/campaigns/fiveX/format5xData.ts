import { arrayAt, booleanAt, stringAt } from '../../../core/helpers/lookups';
import { type CategoryPointDetail, categoriesIn } from '../../rewards/points/summaries';

/** One of the three kinds of purchases that unlock 5X. */
export interface CategorySlot {
  /** Its name, or what stands for one that is still missing. */
  category: string;
  isCategory: boolean;
  /** All three are there. */
  isUnlocked: boolean;
  actualPoints: number;
}

/** One of the two whose points count five times. */
export interface TopCategory extends CategoryPointDetail {
  /** What the purchases bring without the multiplier. */
  rewardPoints: number;
  /** What the multiplier adds. */
  multipliedPoints: number;
  topText: string;
}

export interface FiveXData {
  topCategories: readonly CategorySlot[];
  /** How many kinds of purchases are still missing. */
  moreCategoriesToTransact: number;
  fiveXpoints: readonly TopCategory[];
  /** All points of these, the multiplier's with them. */
  totalPoints: number;
  eligible5x: boolean;
  /** The day on which the multiplier's points are credited. */
  processDate5x?: string;
}

const SLOTS = [0, 1, 2];

function slotOf(detail: CategoryPointDetail | undefined, place: number): CategorySlot {
  const { category = 'Other', actualPoints = 0 } = detail ?? {};
  const hasPoints = actualPoints > 0;
  // The third one earns no more than it ever does: what it brings is the multiplier.
  const isUnlocked = hasPoints && place === 2;
  return {
    category: isUnlocked ? 'Unlocked' : hasPoints ? category : `Category ${place + 1}`,
    isCategory: hasPoints && !isUnlocked,
    isUnlocked,
    actualPoints,
  };
}

/** How near this month's purchases are to five times the points; nothing where the backend says nothing of them. */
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
