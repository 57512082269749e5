import { type Cell, createRecord } from './createRecord';

interface RewardSummaryData {
  rewardSummary: Cell<Record<string, unknown> | null>;
  balanceRewardPoints: Cell<number | null>;
  /** Set by a redemption; the rewards screen then reloads its summary and clears it. */
  callRewardApi: Cell<boolean>;
}

export const REWARD_SUMMARY_DATA = createRecord<RewardSummaryData>(() => ({
  rewardSummary: [null],
  balanceRewardPoints: [null],
  callRewardApi: [true],
}));
