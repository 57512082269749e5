import { createRecord } from '../../core/records/createRecord';
import type { EligibleTransaction } from './eligibleTransactions';

export const EmiState = createRecord(() => ({
  /** The story shows by itself only once. */
  emiStoryShown: false,
  /** Emptied when My EMI is left, to be read again next time. */
  emiEligibleTransactions: null as EligibleTransaction[] | null,
}));
