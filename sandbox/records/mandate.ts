import { daysFromNow } from './dates';

/** The order to a bank, or to UPI, to pay each bill. */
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
  /** Days after the due date. */
  debitDay: number;
  /** What was debited, the latest first. */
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
