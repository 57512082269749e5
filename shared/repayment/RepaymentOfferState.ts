import { createGlobalState } from '../../core/records/createGlobalState';

/** The kinds of offer for dues that are late, as the backend keys them. */
const RepaymentEnum = Object.freeze({
  REPAYMENT_STAB: 'REPAYMENT_STAB',
  EMI: 'EMI',
  OVERDUE_REACTIVATION: 'OVERDUE_REACTIVATION',
  SETTLEMENT: 'SETTLEMENT',
  MULTISHOT_REPAYMENT_PLAN: 'MULTISHOT_REPAYMENT_PLAN',
  ONESHOT_REPAYMENT_PLAN: 'ONESHOT_REPAYMENT_PLAN',
  NOIMPACT_REPAYMENT_PLAN: 'NOIMPACT_REPAYMENT_PLAN',
});
export type RepaymentOfferKind = keyof typeof RepaymentEnum;

/** How far the customer is with an offer. */
export interface LatestStage {
  /** 1 once the plan's first payment has come in. */
  downPaymentReceived: number;
  /** What the customer has agreed to last. */
  offer?: string;
  /** By the month, for so many of them. */
  amount?: number;
  term?: number;
}

interface RepaymentChoice {
  /** What the payments of the chosen offer are sent as. */
  type: string | null;
  latestStagestate: LatestStage | null;
}

/** Through it the pages of an overdue bill hand each other what the customer has chosen. */
export const RepaymentOfferState = createGlobalState<RepaymentChoice>(() => ({
  type: null,
  latestStagestate: null,
}));
