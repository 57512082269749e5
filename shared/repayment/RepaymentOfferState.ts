import { createGlobalState } from '../../core/records/createGlobalState';

/**
 * Kinds of offers for an overdue bill, as the backend names them. "REPAYMENT_STAB": pay an amount that the
 * backend chooses, which may be lower than the bill. "OVERDUE_REACTIVATION": pay the overdue amount to use the card
 * again. "SETTLEMENT": pay a lower amount. "MULTISHOT_REPAYMENT_PLAN": pay in equal parts. "ONESHOT_REPAYMENT_PLAN" and
 * "NOIMPACT_REPAYMENT_PLAN": pay once, with or without an entry in the credit report.
 */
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

/** Progress of the repayment offer that the customer has accepted. */
export interface LatestStage {
  /** 1 if the customer has made the plan's down payment, otherwise 0. */
  downPaymentReceived: number;
  /** Kind of the last repayment offer that the customer has accepted. */
  offer?: string;
  /** Monthly amount of the repayment plan. `term` is the number of months. */
  amount?: number;
  term?: number;
}

interface RepaymentChoice {
  /** Payment type of the selected offer, which is sent with each payment. */
  type: string | null;
  latestStagestate: LatestStage | null;
}

/** Offer that the customer has selected. The pages about an overdue bill share this state. */
export const RepaymentOfferState = createGlobalState<RepaymentChoice>(() => ({
  type: null,
  latestStagestate: null,
}));
