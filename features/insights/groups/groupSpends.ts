import { sumRupees } from '../../../core/helpers/money';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { kindOf } from '../spends/kindOf';

/** Total of all spends in one category or at one merchant. */
export interface SpendGroup {
  name: string;
  amount: number;
  /** Percentage of the month's spends, with one decimal. */
  percentageOfTotal: number;
  totalPointsEarned: number;
  transactions: readonly CardTransaction[];
}

/**
 * Names of the groups for transactions without a category or merchant. The list of transactions uses the same names.
 */
const unnamed = { category: 'Other', merchant: 'Card transaction' } as const;

/**
 * Groups a month's spends by category or merchant, with the largest group first. The amounts of all groups add up to
 * the month's total.
 */
export function groupSpends(
  transactions: readonly CardTransaction[],
  by: keyof typeof unnamed,
): readonly SpendGroup[] {
  const groups = new Map<string, CardTransaction[]>();
  for (const each of transactions) {
    if (kindOf(each) !== 'Spends') continue;
    const name = each[by] ?? unnamed[by];
    const group = groups.get(name);
    if (group) group.push(each);
    else groups.set(name, [each]);
  }
  const amountOf = (group: readonly CardTransaction[]) => sumRupees(group.map(({ amount }) => amount));
  const total = amountOf([...groups.values()].flat());
  return [...groups]
    .map(([name, group]) => {
      const amount = amountOf(group);
      return {
        name,
        amount,
        percentageOfTotal: total > 0 ? Math.round((amount / total) * 1000) / 10 : 0,
        totalPointsEarned: group.reduce((sum, each) => sum + (each.totalPointsEarned ?? 0), 0),
        transactions: group,
      };
    })
    .sort((a, b) => b.amount - a.amount);
}
