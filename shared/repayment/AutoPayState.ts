import { createRecord } from '../../core/records/createRecord';

type Details = Record<string, unknown>;

/** The customer's order to a bank to pay each bill. */
export interface Mandate {
  mandateId?: string;
  status: string;
  /** The account that is debited; a mandate by UPI has a UPI ID in its place. */
  bankName?: string;
  accountnumber?: string;
  ifsc?: string;
  vpa?: string;
  /** The most that one debit may take. */
  max_amount?: number;
  end_date?: string;
  debit_type?: string;
}

/** One debit under the mandate. */
export interface AutoDebit {
  createdAt?: string;
  amount?: number;
  status?: string;
}

/** When the next bill is debited, in days after its due date. */
interface AutoPayRunDate {
  billing_dueDate?: string;
  billRunDate?: number;
  billRunRetryDate?: number;
}

export interface MandateEntry {
  /** Whether the bank has it, too. */
  autopayBankActive?: boolean;
  autopayRunDate?: AutoPayRunDate;
  cardholderRepaymentMandate?: Mandate;
  repaymentRequest?: AutoDebit;
}

interface AutoPay {
  /** What the company says of the mandate, the present one first; null without one. */
  autoPayDetails: { MANDATE_ENACH_STATUS: MandateEntry[] } | null;
  cardholderRepaymentMandate: Mandate | null;
  repaymentRequest: AutoDebit[] | null;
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
