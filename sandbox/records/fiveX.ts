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
    eligible5x: bonusUnlocked,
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

/** How a customer's month stands. */
export function fiveXOf(person: Person, month: Date) {
  const isThisMonth = month.getMonth() === new Date().getMonth();
  const fixed = person.rewards.fiveX?.[isThisMonth ? 'current' : 'previous'];
  return fiveXSummary(fixed ?? spendsIn(person, month), month);
}

/** Members of the family earn for themselves. */
function spendsIn({ transactions }: Person, month: Date): CategorySpend[] {
  const byCategory = new Map<string, CategorySpend>();
  for (const bought of transactions) {
    const isMeant = bought.transactionDateTime.startsWith(formatDate(month, 'YYYY-MM'));
    if (!isMeant || !isSpend(bought) || bought.spender) continue;
    const { category, amount } = bought;
    const { spent, points } = byCategory.get(category) ?? spentOn(category, 0);
    byCategory.set(category, {
      category,
      spent: sumOf(spent, amount),
      points: points + pointsFor(bought),
      cap: 0,
    });
  }
  return [...byCategory.values()];
}
