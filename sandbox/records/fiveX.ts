import { formatDate } from '../../core/helpers/dates';

/** What was spent on one kind of purchase in a month. */
export interface CategorySpend {
  category: string;
  spent: number;
  points: number;
  /** The most points that it brings; 0 where there is no end. */
  cap: number;
}

export const spentOn = (category: string, spent: number, cap = 0): CategorySpend => ({
  category,
  spent,
  points: Math.floor(spent / 50),
  cap,
});

/** Two months with fixed figures: by purchases, which count back from today, early months would be empty. */
export interface FiveX {
  /** The customer sees both months, and what each category still needs. */
  hasRanges: boolean;
  current: CategorySpend[];
  previous: CategorySpend[];
}

/** With so much spent on three kinds of purchases the best two bring five times the points. */
const THRESHOLD = 5000;
const NEEDED = 3;

/** How a month stands, the best category first. */
export function fiveXSummary(spends: readonly CategorySpend[], month = new Date()) {
  const sorted = [...spends].sort((a, b) => b.points - a.points);
  const bonusUnlocked = spends.filter(({ spent }) => spent >= THRESHOLD).length >= NEEDED;
  const best = sorted.slice(0, 2).reduce((sum, { points }) => sum + points, 0);
  return {
    bonusUnlocked,
    totalBonusUnlocked: bonusUnlocked ? 5 * best : 0,
    eligible5x: spends.filter(({ points }) => points > 0).length >= NEEDED,
    processDate5x: formatDate(new Date(month.getFullYear(), month.getMonth() + 1, 5), 'DD MMMM, YYYY'),
    categoryPointDetails: sorted.map(({ category, spent, points, cap }) => ({
      category,
      actualPoints: points,
      rewardPoints: points,
      iconLink: '',
      totalTxnAmount: spent,
      minimumThresholdAmount: THRESHOLD,
      milestoneAchieved: spent >= THRESHOLD,
      maximumCappingPoints: cap,
    })),
    nonRewardingCategories: ['Rent', 'Transfers'],
    maxPointsCappedCategories: sorted.filter(({ cap }) => cap > 0).map(({ category }) => category),
  };
}
