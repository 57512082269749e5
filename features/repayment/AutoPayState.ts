import { createRecord } from '../../core/records/createRecord';

type Details = Record<string, unknown>;

interface AutoPay {
  /** The backend's whole answer; null without a mandate. */
  autoPayDetails: Details | null;
  cardholderRepaymentMandate: Details | null;
  repaymentRequest: Details[] | null;
  autoPayBillStatus: string | null;
  autoPayTotalAmountDue: number | null;
  remainingAmountDue: number | null;
  /** Total and minimum amount due of the last bill. */
  tad: number | null;
  mad: number | null;
  /** The choices for a new mandate, and the order that registers it. */
  defaultDebitDay: string | number | null;
  defaultMadTad: string | null;
  orderId: string | null;
  sdkPayload: Details | null;
  debitType: string | null;
}

/** The customer's mandate and the last bill, for the screens of automatic payment. */
export const AutoPayState = createRecord<AutoPay>(() => ({
  autoPayDetails: null,
  cardholderRepaymentMandate: null,
  repaymentRequest: null,
  autoPayBillStatus: null,
  autoPayTotalAmountDue: null,
  remainingAmountDue: null,
  tad: null,
  mad: null,
  defaultDebitDay: null,
  defaultMadTad: null,
  orderId: null,
  sdkPayload: null,
  debitType: null,
}));
