import { createGlobalState } from '../../core/records/createGlobalState';

/** Types of offers for an overdue bill, with the backend's names. */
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

/** Status of the offer that the customer has accepted. */
export interface LatestStage {
  /** 1 if the first payment of the plan has arrived, otherwise 0. */
  downPaymentReceived: number;
  /** Type of the last offer that the customer has accepted. */
  offer?: string;
  /** Monthly amount, and number of months. */
  amount?: number;
  term?: number;
}

interface RepaymentChoice {
  /** Payment type of the selected offer. It is sent with each payment. */
  type: string | null;
  latestStagestate: LatestStage | null;
}

/** Selected offer, shared by the pages of an overdue bill. */
export const RepaymentOfferState = createGlobalState<RepaymentChoice>(() => ({
  type: null,
  latestStagestate: null,
}));
