import { formatDate } from '../../core/helpers/dates';
import { sumOf } from './bill';
import type { Person } from './person';
import { isSpend, pointsFor } from './transaction';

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

/** As the histories name the bonus. */
export const FIVE_X = '5X Bonus';

/** With purchases of three kinds the best two bring five times the points. */
const NEEDED = 3;
/** In rupees, what each kind needs where the customer sees that; elsewhere a single point is enough. */
const THRESHOLD = 5000;
const ONE_POINT = 50;

/** How a month stands, the best category first. */
export function fiveXSummary(spends: readonly CategorySpend[], month = new Date(), threshold = THRESHOLD) {
  const sorted = [...spends].sort((a, b) => b.points - a.points);
  const bonusUnlocked = spends.filter(({ spent }) => spent >= threshold).length >= NEEDED;
  const best = sorted.slice(0, 2).reduce((sum, { points }) => sum + points, 0);
  return {
    bonusUnlocked,
    // The purchases have brought the first fifth themselves.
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

/** How a customer's month stands. */
export function fiveXOf(person: Person, month: Date) {
  const isThisMonth = month.getMonth() === new Date().getMonth();
  const { fiveX } = person.rewards;
  const spends = fiveX?.[isThisMonth ? 'current' : 'previous'] ?? spendsIn(person, month);
  return fiveXSummary(spends, month, fiveX?.hasRanges ? THRESHOLD : ONE_POINT);
}

/** Members of the family earn for themselves. What was given back, or brings no points at all, doesn't count. */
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
