import { booleanAt, numberAt, stringsAt } from '../../../core/helpers/lookups';
import { type CategoryPointDetail, categoriesIn } from '../../rewards/points/summaries';

/** How a month stands with 5X, for whom the backend counts what is spent in each category. */
export interface FiveXRewardSummary {
  /** Undefined where the backend doesn't say. */
  bonusUnlocked?: boolean;
  totalBonusUnlocked: number;
  categoryPointDetails: readonly CategoryPointDetail[];
  /** Categories that bring nothing. */
  nonRewardingCategories: readonly string[];
  /** Categories that bring points only up to a limit. */
  maxPointsCappedCategories: readonly string[];
}

export const fiveXMonth = (summary: unknown): FiveXRewardSummary => ({
  bonusUnlocked: booleanAt('bonusUnlocked', summary),
  totalBonusUnlocked: numberAt('totalBonusUnlocked', summary) ?? 0,
  categoryPointDetails: categoriesIn(summary),
  nonRewardingCategories: stringsAt('nonRewardingCategories', summary) ?? [],
  maxPointsCappedCategories: stringsAt('maxPointsCappedCategories', summary) ?? [],
});
