import type { AutoPayMethod } from './AutoPayMethodConfig';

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

/** "TAD": the total amount due is debited, "MAD": the minimum. */
export type DebitType = 'TAD' | 'MAD';

/** What the customer chooses for a new mandate. */
export interface MandateChoice {
  method: AutoPayMethod;
  debitType: DebitType;
  /** Days after the bill's due date. */
  debitDay: number;
}
