import { formatDate } from '../../core/helpers/dates';
import { daysFromNow } from './dates';

export interface Transaction {
  transactionId: string;
  merchant: string;
  category: string;
  amount: number;
  type: 'debit' | 'credit';
  state: string;
  /** Local time: "2025-03-05T14:05:00". */
  transactionDateTime: string;
  redeemed: boolean;
  eligibleForRedemption: boolean;
  repayment: boolean;
  /** True for a payment abroad. `dcc` is true if the merchant has charged this payment in rupees. */
  forex: boolean;
  dcc: boolean;
  /** Amount in the foreign currency. */
  abroad?: { currency: string; amount: number };
  city: string;
  country: string;
  /** Network of the card that was used, such as "VISA". */
  network: string;
  /** Add-on card holder who made the payment. */
  spender?: { firstName: string; realId: string };
  /** Points that the transaction earns. If undefined, it earns one point for each ₹ 50. */
  points?: number;
  /** Points in addition to the usual points. */
  bonusPoints: number;
  /** Set for a refund that the customer can transfer to a bank account, and for the transfer itself. */
  refund: string | null;
  itc: string;
  /** Id of the purchase that was refunded. */
  originalTxnId?: string;
}

export const transaction = (details: Partial<Transaction> = {}): Transaction => ({
  transactionId: '412300000001',
  merchant: 'Blue Lantern Cafe',
  category: 'Food & Dining',
  amount: 250.5,
  type: 'debit',
  state: 'Settled',
  transactionDateTime: `${daysFromNow(-1)}T14:05:00`,
  redeemed: false,
  eligibleForRedemption: true,
  repayment: false,
  forex: false,
  dcc: false,
  city: 'Pune',
  country: 'IN',
  network: 'VISA',
  bonusPoints: 0,
  refund: null,
  itc: '',
  ...details,
});

export const latestFirst = (transactions: Transaction[]): Transaction[] =>
  transactions.sort((a, b) => b.transactionDateTime.localeCompare(a.transactionDateTime));

/**
 * Returns true if the customer has spent money. Payments that were reversed before the merchant received the money
 * don't count.
 */
export const isSpend = ({ type, repayment, state }: Transaction): boolean =>
  type === 'debit' && !repayment && state !== 'Reversed';

const movesPoints = ({ type, originalTxnId, repayment }: Transaction) =>
  !repayment && (type === 'debit' || originalTxnId !== undefined);

/** Returns the usual points that a purchase earns or a refund takes back, without bonus points. */
export const pointsFor = (booked: Transaction): number =>
  movesPoints(booked) ? (booked.points ?? Math.floor(booked.amount / 50)) : 0;

function pointsOf(booked: Transaction) {
  if (!movesPoints(booked)) return undefined;
  const { bonusPoints } = booked;
  const usual = { points: String(pointsFor(booked)), pointType: 'REWARDS_FINANCIAL' };
  const bonus = { points: bonusPoints, pointType: 'REWARDS_NON_TRANSACTIONAL' };
  return bonusPoints > 0 ? [usual, bonus] : [usual];
}

/** Returns a transaction in the format of the statement. */
export function listedTransaction(listed: Transaction) {
  const { city, country, dcc, refund, itc, abroad, spender, points, bonusPoints, ...rest } = listed;
  return {
    ...rest,
    txnAmount: rest.amount,
    merchantLogo: '',
    transactionDate: formatDate(new Date(rest.transactionDateTime), 'DD-MMMM-YYYY'),
    pointsEarned: pointsOf(listed),
    pointsSettled: rest.state === 'Settled',
    ...(spender && { cardHolder: spender }),
    additionalTransactionDetails: { refund, itc, dcc, merchant: { city, country } },
  };
}
