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

/** Debit that has paid a bill, or has failed. */
export interface AutoDebit {
  createdAt?: string;
  amount?: number;
  status?: string;
}

/**
 * Dates on which AutoPay debits the next bill. `billRunDate` is the number of days from the due date to the debit.
 * `billRunRetryDate` is the number of days from the due date to the second attempt if the debit fails.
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
  /** Number of days between the bill's due date and the debit. */
  debitDay: number;
}
