import { daysFromNow } from './dates';

export interface Transaction {
  transactionId: string;
  merchant: string;
  category: string;
  amount: number;
  type: 'debit' | 'credit';
  state: string;
  /** Local time, "2025-03-05T14:05:00". */
  transactionDateTime: string;
  redeemed: boolean;
  eligibleForRedemption: boolean;
  repayment: boolean;
  forex: boolean;
  city: string;
}

export const transaction = (details: Partial<Transaction> = {}): Transaction => ({
  transactionId: '412300000001',
  merchant: 'Blue Lantern Cafe',
  category: 'FOOD',
  amount: 250.5,
  type: 'debit',
  state: 'Settled',
  transactionDateTime: `${daysFromNow(-1)}T14:05:00`,
  redeemed: false,
  eligibleForRedemption: true,
  repayment: false,
  forex: false,
  city: 'Pune',
  ...details,
});

/** A transaction as the statements list it. */
export function listedTransaction({ city, ...rest }: Transaction) {
  const points = rest.type === 'debit' ? String(Math.floor(rest.amount / 50)) : '0';
  return {
    ...rest,
    txnAmount: rest.amount,
    merchantLogo: '',
    pointsEarned: [{ points, pointType: 'REWARDS_FINANCIAL' }],
    pointsSettled: true,
    additionalTransactionDetails: { refund: null, itc: '', dcc: false, merchant: { city, country: 'IN' } },
  };
}
