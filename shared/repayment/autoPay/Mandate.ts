import type { AutoPayMethod } from './AutoPayMethodConfig';

/** Permission to debit the customer's bank account for each bill (AutoPay). */
export interface Mandate {
  mandateId?: string;
  status: string;
  /** Bank account that is debited. A mandate by UPI has a `vpa` instead. */
  bankName?: string;
  accountnumber?: string;
  ifsc?: string;
  vpa?: string;
  max_amount?: number;
  end_date?: string;
  debit_type?: string;
}

/** Debit by AutoPay to pay a bill. The debit may have failed. */
export interface AutoDebit {
  createdAt?: string;
  amount?: number;
  status?: string;
}

/**
 * Days on which AutoPay tries to debit the next bill. `billRunDate` (first attempt) and `billRunRetryDate` (second
 * attempt) aren't dates, but numbers of days after the due date.
 */
interface AutoPayRunDate {
  billing_dueDate?: string;
  billRunDate?: number;
  billRunRetryDate?: number;
}

export interface MandateEntry {
  /** True if the bank has registered the mandate. */
  autopayBankActive?: boolean;
  autopayRunDate?: AutoPayRunDate;
  cardholderRepaymentMandate?: Mandate;
  repaymentRequest?: AutoDebit;
}

/** "TAD" debits the total amount due, "MAD" the minimum amount due. */
export type DebitType = 'TAD' | 'MAD';

export interface MandateChoice {
  method: AutoPayMethod;
  debitType: DebitType;
  /** Number of days from the bill's due date until AutoPay debits the amount. */
  debitDay: number;
}
