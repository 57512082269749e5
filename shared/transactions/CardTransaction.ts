import { booleanAt, idAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';

/** Transaction on the card: a purchase, a refund or a payment of the bill. Every field can be missing. */
export interface CardTransaction {
  transactionId?: string;
  merchant?: string;
  category?: string;
  merchantLogo?: string;
  amount?: number;
  type?: string;
  /** Local time without a time zone, for example "2025-03-05T14:05:00". */
  transactionDateTime?: string;
  /** "Pending" or "Hold" at first, later "Settled". "Reversed" if the purchase was cancelled before it was settled. */
  state?: string;
  txnAmount?: number;
  /** "05-March-2025" */
  transactionDate?: string;
  /** True if the transaction is a payment of the bill. */
  repayment?: boolean;
  forex?: boolean;
  /** True if the customer can repay the purchase with reward points, or has done so. */
  eligibleForRedemption?: boolean;
  redeemed?: boolean;
  /** Network of the card that was used, for example "VISA". */
  network?: string;
  /** Id of the related transaction, for example the purchase that was refunded. */
  originalTxnId?: string;
  cardHolder?: { firstName?: string; realId?: string };
  /** Down payment that is necessary before the purchase can be converted to EMIs. */
  item?: { downPaymentAmt?: number; downPaymentType?: string };
  additionalTransactionDetails?: {
    /** Any value here means that the transaction is a refund. */
    refund?: string | number | boolean;
    /** Transaction type in the backend's codes. */
    itc?: string;
    /** True if a foreign merchant charged the card in rupees (dynamic currency conversion). */
    dcc?: boolean;
    merchant?: { city?: string; country?: string };
  };
  /** Reward points. The class `Point` parses both fields. */
  pointsEarned?: unknown;
  pointsSettled?: unknown;
  /** Sum of all kinds of reward points. Only the monthly lists contain this field. */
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

/** Parses a transaction. Lists and the details page use the same fields. */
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
