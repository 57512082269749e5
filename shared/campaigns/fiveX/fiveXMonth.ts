import { booleanAt, numberAt, stringsAt } from '../../../core/helpers/lookups';
import { type CategoryPointDetail, categoriesIn } from '../../rewards/points/summaries';

/** The customer's progress in the 5X campaign in a month, by spending category. */
export interface FiveXRewardSummary {
  /** Undefined if the backend doesn't send the value. */
  bonusUnlocked?: boolean;
  totalBonusUnlocked: number;
  categoryPointDetails: readonly CategoryPointDetail[];
  /** Categories that earn no reward points. */
  nonRewardingCategories: readonly string[];
  /** Categories with a maximum number of reward points. */
  maxPointsCappedCategories: readonly string[];
}

export const fiveXMonth = (summary: unknown): FiveXRewardSummary => ({
  bonusUnlocked: booleanAt('bonusUnlocked', summary),
  totalBonusUnlocked: numberAt('totalBonusUnlocked', summary) ?? 0,
  categoryPointDetails: categoriesIn(summary),
  nonRewardingCategories: stringsAt('nonRewardingCategories', summary) ?? [],
  maxPointsCappedCategories: stringsAt('maxPointsCappedCategories', summary) ?? [],
});
