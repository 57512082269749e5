/*
 * Turns the untyped monthly summary into a typed record, and replaces missing totals and lists
 * with 0 and empty lists, so that callers can loop over them without checks.
 */
import { booleanAt, numberAt, stringsAt } from '../../../core/helpers/lookups';
import { type CategoryPointDetail, categoriesIn } from '../../rewards/points/summaries';

/** Customer's progress towards 5X reward points in one month, by spending category. */
export interface FiveXRewardSummary {
  /**
   * The one value without a fallback: undefined means that the summary had no answer, which
   * differs from false.
   */
  bonusUnlocked?: boolean;
  totalBonusUnlocked: number;
  categoryPointDetails: readonly CategoryPointDetail[];
  nonRewardingCategories: readonly string[];
  maxPointsCappedCategories: readonly string[];
}

export const fiveXMonth = (summary: unknown): FiveXRewardSummary => ({
  bonusUnlocked: booleanAt('bonusUnlocked', summary),
  totalBonusUnlocked: numberAt('totalBonusUnlocked', summary) ?? 0,
  categoryPointDetails: categoriesIn(summary),
  nonRewardingCategories: stringsAt('nonRewardingCategories', summary) ?? [],
  maxPointsCappedCategories: stringsAt('maxPointsCappedCategories', summary) ?? [],
});
