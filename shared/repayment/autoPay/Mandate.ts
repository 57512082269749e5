import type { AutoPayMethod } from './AutoPayMethodConfig';

/** AutoPay mandate: the customer allows a bank to debit each bill. */
export interface Mandate {
  mandateId?: string;
  status: string;
  /** Bank account that is debited. A UPI mandate has a `vpa` instead. */
  bankName?: string;
  accountnumber?: string;
  ifsc?: string;
  vpa?: string;
  /** Maximum amount of a debit. */
  max_amount?: number;
  end_date?: string;
  debit_type?: string;
}

/** Debit of a bill under the mandate. */
export interface AutoDebit {
  createdAt?: string;
  amount?: number;
  status?: string;
}

/** Due date of the next bill, and the days after it on which the debit and its retry run. */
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

/** Customer's options for a new mandate. */
export interface MandateChoice {
  method: AutoPayMethod;
  debitType: DebitType;
  /** Number of days after the bill's due date. */
  debitDay: number;
}
