import { type Cell, createRecord } from './createRecord';

export const REWARD_SUMMARY_DATA = createRecord(() => ({
  rewardSummary: [null] as Cell<Record<string, unknown> | null>,
  balanceRewardPoints: [null] as Cell<number | null>,
  /** Set by a redemption; the rewards screen then reloads its summary and clears it. */
  callRewardApi: [true] as Cell<boolean>,
}));
