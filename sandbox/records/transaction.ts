import { formatDate } from '../../core/helpers/dates';
import { daysFromNow } from './dates';

export interface Transaction {
  transactionId: string;
  merchant: string;
  category: string;
  amount: number;
  type: 'debit' | 'credit';
  state: string;
  /** Local time of the transaction, such as "2025-03-05T14:05:00". */
  transactionDateTime: string;
  redeemed: boolean;
  eligibleForRedemption: boolean;
  repayment: boolean;
  /**
   * True for a payment abroad. `dcc` is true if the foreign merchant has charged the card in rupees (dynamic currency
   * conversion).
   */
  forex: boolean;
  dcc: boolean;
  /** Amount in the foreign currency. Undefined for payments in rupees. */
  abroad?: { currency: string; amount: number };
  city: string;
  country: string;
  /** Network of the card that was used, such as "VISA". */
  network: string;
  /** Add-on card holder who has made the payment. Undefined if the main card holder has paid. */
  spender?: { firstName: string; realId: string };
  /** Number of points that the transaction earns. If undefined, the transaction earns one point for each ₹ 50. */
  points?: number;
  /** Number of points that the transaction earns in addition to `points`. */
  bonusPoints: number;
  /**
   * Refund id. Only set for refunds that the customer can transfer to a bank account, and for the transfers themselves.
   * Null for all other transactions.
   */
  refund: string | null;
  itc: string;
  /** Id of the refunded purchase. Undefined if the transaction isn't a refund. */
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

/** Returns true if the customer has spent money in a transaction. Payments that were reversed don't count. */
export const isSpend = ({ type, repayment, state }: Transaction): boolean =>
  type === 'debit' && !repayment && state !== 'Reversed';

const movesPoints = ({ type, originalTxnId, repayment, state }: Transaction) =>
  !repayment && state !== 'Reversed' && (type === 'debit' || originalTxnId !== undefined);

/** Returns the points that most purchases earn: one point for each ₹ 50. */
export const usualPoints = (amount: number): number => Math.floor(amount / 50);

/** Returns the points that a purchase earns or that a refund takes back, without bonus points. */
export const pointsFor = (booked: Transaction): number =>
  movesPoints(booked) ? (booked.points ?? usualPoints(booked.amount)) : 0;

function pointsOf(booked: Transaction) {
  if (!movesPoints(booked)) return undefined;
  const { bonusPoints } = booked;
  const usual = { points: String(pointsFor(booked)), pointType: 'REWARDS_FINANCIAL' };
  const bonus = { points: bonusPoints, pointType: 'REWARDS_NON_TRANSACTIONAL' };
  return bonusPoints > 0 ? [usual, bonus] : [usual];
}

/** Returns a transaction in the backend's format. */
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
