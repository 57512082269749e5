import { formatDate } from '../../core/helpers/dates';
import { sumOf } from './bill';
import type { Person } from './person';
import { isSpend, pointsFor } from './transaction';

/** Spending and points in one category of purchases in a month. */
export interface CategorySpend {
  category: string;
  spent: number;
  points: number;
  /** Maximum number of points for the category. 0 if there is no maximum. */
  cap: number;
}

export const spentOn = (category: string, spent: number, cap = 0): CategorySpend => ({
  category,
  spent,
  points: Math.floor(spent / 50),
  cap,
});

/**
 * Fixed spending for the 5X bonus in this month and the previous one. The sample purchases are dated relative to today,
 * so that spending calculated from them would be almost zero early in a month.
 */
export interface FiveX {
  /** True if the customer sees both months, and the amount that each category still needs. */
  hasRanges: boolean;
  current: CategorySpend[];
  previous: CategorySpend[];
}

/** Name of the bonus in the points history. */
export const FIVE_X = '5X Bonus';

/**
 * Number of categories with enough spending that unlocks the bonus. The two best categories then earn five times the
 * points.
 */
const NEEDED_CATEGORIES = 3;
/**
 * Minimum spending in a category, in rupees. Customers who don't see this amount in the app only need `ONE_POINT`,
 * which is the spending that earns one point.
 */
const MIN_SPENDING = 5000;
const ONE_POINT = 50;

/** Returns the state of the 5X bonus in a month, with the category that earned the most points first. */
export function fiveXSummary(spends: readonly CategorySpend[], month = new Date(), threshold = MIN_SPENDING) {
  const sorted = [...spends].sort((a, b) => b.points - a.points);
  const bonusUnlocked = spends.filter(({ spent }) => spent >= threshold).length >= NEEDED_CATEGORIES;
  const best = sorted.slice(0, 2).reduce((sum, { points }) => sum + points, 0);
  return {
    bonusUnlocked,
    // The bonus is four times the points, because the purchases have already earned the points once.
    totalBonusUnlocked: bonusUnlocked ? 4 * best : 0,
    eligible5x: bonusUnlocked,
    processDate5x: formatDate(new Date(month.getFullYear(), month.getMonth() + 1, 5), 'DD MMMM, YYYY'),
    categoryPointDetails: sorted.map(({ category, spent, points, cap }) => ({
      category,
      actualPoints: points,
      rewardPoints: points,
      iconLink: '',
      totalTxnAmount: spent,
      minimumThresholdAmount: threshold,
      milestoneAchieved: spent >= threshold,
      maximumCappingPoints: cap,
    })),
    nonRewardingCategories: ['Rent', 'Transfers'],
    maxPointsCappedCategories: sorted.filter(({ cap }) => cap > 0).map(({ category }) => category),
  };
}

/** Returns the state of a customer's 5X bonus in a month. */
export function fiveXOf(person: Person, month: Date) {
  const isThisMonth = month.getMonth() === new Date().getMonth();
  const { fiveX } = person.rewards;
  const spends = fiveX?.[isThisMonth ? 'current' : 'previous'] ?? spendsIn(person, month);
  return fiveXSummary(spends, month, fiveX?.hasRanges ? MIN_SPENDING : ONE_POINT);
}

/**
 * Returns a month's spending by category. Purchases of add-on card holders, refunded purchases and purchases without
 * points are excluded.
 */
function spendsIn({ transactions }: Person, month: Date): CategorySpend[] {
  const byCategory = new Map<string, CategorySpend>();
  for (const bought of transactions) {
    const isMeant = bought.transactionDateTime.startsWith(formatDate(month, 'YYYY-MM'));
    if (!isMeant || !isSpend(bought) || bought.spender) continue;
    const refunds = transactions.filter(({ originalTxnId }) => originalTxnId === bought.transactionId);
    const { category, amount } = bought;
    const { spent, points } = byCategory.get(category) ?? spentOn(category, 0);
    byCategory.set(category, {
      category,
      spent: sumOf(spent, amount, ...refunds.map((each) => -each.amount)),
      points: refunds.reduce((sum, each) => sum - pointsFor(each), points + pointsFor(bought)),
      cap: 0,
    });
  }
  return [...byCategory.values()].filter(({ points }) => points > 0);
}
