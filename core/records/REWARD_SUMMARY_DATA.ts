/*
 * Creates the shared reward record, whose values sit in element 0 of a `Cell`, initially null.
 */
import { type Cell, createRecord } from './createRecord';

interface RewardSummaryData {
  rewardSummary: Cell<Record<string, unknown> | null>;
  balanceRewardPoints: Cell<number | null>;
}

export const REWARD_SUMMARY_DATA = createRecord<RewardSummaryData>(() => ({
  rewardSummary: [null],
  balanceRewardPoints: [null],
}));
