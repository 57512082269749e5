import { createRecord } from '../../core/records/createRecord';

/** The kinds of offer for dues that are late, as the backend keys them. */
export const RepaymentEnum = Object.freeze({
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

type Details = Record<string, unknown>;

interface RepaymentOffers {
  offers: Partial<Record<RepaymentOfferKind, Details>> | null;
  billDetails: Details | null;
  /** Whether the bill may become EMIs without a payment first; its readers take true when it is absent. */
  conversionAllowed: boolean | null | undefined;
  offerCount: number;
  offerShown: 'oneOffer' | 'moreThanOneOffer';
  emiData: Details | null;
  preConversionData: Details | null;
  /** What the payments of the chosen offer are sent as. */
  type: string | null;
  isCldDescrease: boolean;
  settlementType: string | null;
  settlementExpiry: string | null;
  latestStagestate: LatestStage | null;
  refetchLatestStage: boolean;
}

/** Through it the screens of an overdue bill hand each other the offers and the customer's choice. */
export const RepaymentOfferState = createRecord<RepaymentOffers>(() => ({
  offers: null,
  billDetails: null,
  conversionAllowed: true,
  offerCount: 0,
  offerShown: 'oneOffer',
  emiData: null,
  preConversionData: null,
  type: null,
  isCldDescrease: false,
  settlementType: null,
  settlementExpiry: null,
  latestStagestate: null,
  refetchLatestStage: false,
}));
