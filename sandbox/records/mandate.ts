import { daysFromNow } from './dates';

/** AutoPay mandate, which pays each bill of the card from a bank account or by UPI. */
export interface BillMandate {
  mandateId: string;
  status: 'ACTIVE' | 'PAUSED' | 'INACTIVE' | 'EXPIRING' | 'EXPIRED' | 'CREATED' | 'FAILURE';
  bankName?: string;
  accountnumber?: string;
  ifsc?: string;
  vpa?: string;
  max_amount: number;
  end_date: string;
  debit_type: 'TAD' | 'MAD';
  /** Number of days from the bill's due date to the debit. Despite the name, the value isn't a day of the month. */
  debitDay: number;
  /** Debits so far, latest first. */
  debits: { createdAt: string; amount: number; status: string }[];
}

const debit = (days: number, amount: number, status = 'success') => ({
  createdAt: `${daysFromNow(-days)}T09:00:00`,
  amount,
  status,
});

export const billMandate = (details: Partial<BillMandate> = {}): BillMandate => ({
  mandateId: 'bm-1',
  status: 'ACTIVE',
  bankName: 'Harbour Bank',
  accountnumber: '123456788080',
  ifsc: 'hrbr0000042',
  max_amount: 100000,
  end_date: daysFromNow(700),
  debit_type: 'TAD',
  debitDay: 3,
  debits: [debit(17, 8420.5), debit(48, 11200), debit(78, 640, 'failed')],
  ...details,
});
