import { flagAt, numberAt, textsAt } from '../../../core/helpers/lookups';
import { type CategoryPointDetail, categoriesIn } from '../../rewards/points/summaries';

/** How a month stands with 5X, for whom the company counts what is spent in each category. */
export interface FiveXRewardSummary {
  /** Undefined where the company doesn't say. */
  bonusUnlocked?: boolean;
  totalBonusUnlocked: number;
  categoryPointDetails: readonly CategoryPointDetail[];
  /** Categories that bring nothing. */
  nonRewardingCategories: readonly string[];
  /** Categories that bring points only up to a limit. */
  maxPointsCappedCategories: readonly string[];
}

export const fiveXMonth = (summary: unknown): FiveXRewardSummary => ({
  bonusUnlocked: flagAt('bonusUnlocked', summary),
  totalBonusUnlocked: numberAt('totalBonusUnlocked', summary) ?? 0,
  categoryPointDetails: categoriesIn(summary),
  nonRewardingCategories: textsAt('nonRewardingCategories', summary) ?? [],
  maxPointsCappedCategories: textsAt('maxPointsCappedCategories', summary) ?? [],
});
