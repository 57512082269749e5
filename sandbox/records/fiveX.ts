import { formatDate } from '../../core/helpers/dates';
import { sumOf } from './bill';
import type { Person } from './person';
import { isSpend, pointsFor, type Transaction, usualPoints } from './transaction';

/** Amount that a customer has spent in a category during a month, and the points earned there. */
export interface CategorySpend {
  category: string;
  spent: number;
  points: number;
  /** Maximum number of points that the category can earn. 0 if there is no maximum. */
  cap: number;
}

export const spentOn = (category: string, spent: number, cap = 0): CategorySpend => ({
  category,
  spent,
  points: usualPoints(spent),
  cap,
});

/**
 * Sample spending for the 5X bonus, in this month and the previous month. Without this data, the spending is calculated
 * from the purchases, which would give almost nothing on the first days of a month.
 */
export interface FiveX {
  /**
   * True if the app shows the spending of this month and the previous month, and the amount that each category still
   * needs for the bonus.
   */
  hasRanges: boolean;
  current: CategorySpend[];
  previous: CategorySpend[];
}

/** Name of the 5X bonus in the points history. */
export const FIVE_X = '5X Bonus';

/**
 * Number of categories in which the customer must reach the minimum spending to get the 5X bonus. The two categories
 * with the most points then earn five times their points.
 */
const NEEDED_CATEGORIES = 3;
/**
 * Minimum spending in a category for the 5X bonus, in rupees. If `hasRanges` is false, `ONE_POINT` is enough: the
 * amount that earns one point.
 */
const MIN_SPENDING = 5000;
const ONE_POINT = 50;

/** Returns the progress of the 5X bonus in a month. The category with the most points comes first. */
export function fiveXSummary(spends: readonly CategorySpend[], month = new Date(), threshold = MIN_SPENDING) {
  const sorted = [...spends].sort((a, b) => b.points - a.points);
  const bonusUnlocked = spends.filter(({ spent }) => spent >= threshold).length >= NEEDED_CATEGORIES;
  const best = sorted.slice(0, 2).reduce((sum, { points }) => sum + points, 0);
  return {
    bonusUnlocked,
    // The bonus is only four times the points, because the purchases have already earned these points once.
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

export function fiveXOf(person: Person, month: Date) {
  const isThisMonth = month.getMonth() === new Date().getMonth();
  const { fiveX } = person.rewards;
  const spends = fiveX?.[isThisMonth ? 'current' : 'previous'] ?? spendsIn(person, month);
  return fiveXSummary(spends, month, fiveX?.hasRanges ? MIN_SPENDING : ONE_POINT);
}

/**
 * Returns the points of a purchase or refund that count towards the 5X bonus. Goods from the app's store earn more points
 * than other purchases, but the bonus doesn't multiply these additional points.
 */
const countedPoints = (booked: Transaction) => Math.min(pointsFor(booked), usualPoints(booked.amount));

/**
 * Returns a customer's spending in a month, by category. Leaves out refunded purchases, purchases without points, and
 * purchases of add-on card holders.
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
      points: refunds.reduce((sum, each) => sum - countedPoints(each), points + countedPoints(bought)),
      cap: 0,
    });
  }
  return [...byCategory.values()].filter(({ points }) => points > 0);
}
