import { booleanAt, idAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';

/** What happened on the card: a purchase, a refund, a payment of the bill. Anything may be missing. */
export interface CardTransaction {
  transactionId?: string;
  merchant?: string;
  category?: string;
  merchantLogo?: string;
  amount?: number;
  type?: string;
  /** Local time without a zone, "2025-03-05T14:05:00". */
  transactionDateTime?: string;
  /** "Settled"; "Pending" or "Hold" before that. */
  state?: string;
  txnAmount?: number;
  /** "05-March-2025" */
  transactionDate?: string;
  /** Money that pays the bill. */
  repayment?: boolean;
  forex?: boolean;
  /** Points can repay it, or have. */
  eligibleForRedemption?: boolean;
  redeemed?: boolean;
  /** Of the card that was used. */
  network?: string;
  /** What it refers to: the purchase behind a refund. */
  originalTxnId?: string;
  cardHolder?: { firstName?: string; realId?: string };
  /** What must be paid before it becomes EMIs. */
  item?: { downPaymentAmt?: number; downPaymentType?: string };
  additionalTransactionDetails?: {
    /** Whatever stands here marks money that comes back. */
    refund?: string | number | boolean;
    /** The backend's own code for the kind of transaction. */
    itc?: string;
    /** Charged in rupees abroad. */
    dcc?: boolean;
    merchant?: { city?: string; country?: string };
  };
  /** Of the points only `Point` knows more. */
  pointsEarned?: unknown;
  pointsSettled?: unknown;
  /** Of all kinds. Only the lists by month name it. */
  totalPointsEarned?: number;
}

function detailsOf(record: unknown): CardTransaction['additionalTransactionDetails'] {
  const details = objectAt('additionalTransactionDetails', record);
  return {
    refund: idAt('refund', details) ?? booleanAt('refund', details),
    itc: stringAt('itc', details),
    dcc: booleanAt('dcc', details),
    merchant: { city: stringAt('merchant.city', details), country: stringAt('merchant.country', details) },
  };
}

/** A record of a list or of the details page; both have the same names. */
export const transactionOf = (record: Record<string, unknown>): CardTransaction => ({
  transactionId: idAt('transactionId', record),
  merchant: stringAt('merchant', record),
  category: stringAt('category', record),
  merchantLogo: stringAt('merchantLogo', record),
  amount: amountAt('amount', record),
  txnAmount: amountAt('txnAmount', record),
  type: stringAt('type', record),
  state: stringAt('state', record),
  transactionDate: stringAt('transactionDate', record),
  transactionDateTime: stringAt('transactionDateTime', record),
  repayment: booleanAt('repayment', record),
  forex: booleanAt('forex', record),
  eligibleForRedemption: booleanAt('eligibleForRedemption', record),
  redeemed: booleanAt('redeemed', record),
  network: stringAt('network', record),
  originalTxnId: idAt('originalTxnId', record),
  cardHolder: {
    firstName: stringAt('cardHolder.firstName', record),
    realId: idAt('cardHolder.realId', record),
  },
  item: {
    downPaymentAmt: amountAt('item.downPaymentAmt', record),
    downPaymentType: stringAt('item.downPaymentType', record),
  },
  additionalTransactionDetails: detailsOf(record),
  pointsEarned: record.pointsEarned,
  pointsSettled: record.pointsSettled,
  totalPointsEarned: amountAt('totalPointsEarned', record),
});
