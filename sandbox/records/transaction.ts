import { formatDate } from '../../core/helpers/dates';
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
  /** Made abroad; `dcc`: and charged in rupees all the same. */
  forex: boolean;
  dcc: boolean;
  /** What it cost there. */
  abroad?: { currency: string; amount: number };
  city: string;
  country: string;
  /** Of the card that was used. */
  network: string;
  /** The member of the family who has made it. */
  spender?: { firstName: string; realId: string };
  /** What it brings, where that isn't a point for each 50 rupees. */
  points?: number;
  /** Points beside the usual ones. */
  bonusPoints: number;
  /** Money that came back, and can go on to a bank account. */
  refund: string | null;
  itc: string;
  /** The purchase behind a refund. */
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

/** Money that the customer has spent. What was taken back before the shop had it never was. */
export const isSpend = ({ type, repayment, state }: Transaction): boolean =>
  type === 'debit' && !repayment && state !== 'Reversed';

const movesPoints = ({ type, originalTxnId, repayment }: Transaction) =>
  !repayment && (type === 'debit' || originalTxnId !== undefined);

/** The usual points: a purchase brings them, and a refund takes them back. */
export const pointsFor = (booked: Transaction): number =>
  movesPoints(booked) ? (booked.points ?? Math.floor(booked.amount / 50)) : 0;

function pointsOf(booked: Transaction) {
  if (!movesPoints(booked)) return undefined;
  const { bonusPoints } = booked;
  const usual = { points: String(pointsFor(booked)), pointType: 'REWARDS_FINANCIAL' };
  const bonus = { points: bonusPoints, pointType: 'REWARDS_NON_TRANSACTIONAL' };
  return bonusPoints > 0 ? [usual, bonus] : [usual];
}

/** A transaction as the statements list it. */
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
