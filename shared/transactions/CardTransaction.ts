import { booleanAt, idAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';

/**
 * Transaction on the card: a purchase, a refund or a payment of the bill. All fields are optional, because the backend
 * may leave out any of them.
 */
export interface CardTransaction {
  transactionId?: string;
  merchant?: string;
  category?: string;
  merchantLogo?: string;
  amount?: number;
  type?: string;
  /** Local time without a time zone, such as "2025-03-05T14:05:00". */
  transactionDateTime?: string;
  /**
   * "Pending" or "Hold" at first, and "Settled" later. "Reversed" if the purchase was cancelled before it was settled.
   */
  state?: string;
  txnAmount?: number;
  /** Date of the transaction without the time, such as "05-March-2025". */
  transactionDate?: string;
  /** True if the transaction is a payment towards the card's bill. */
  repayment?: boolean;
  forex?: boolean;
  /**
   * True if the customer can repay the purchase with reward points. The value can still be true after the purchase was
   * repaid, so also check `redeemed`.
   */
  eligibleForRedemption?: boolean;
  redeemed?: boolean;
  /** Network of the card that the customer has used, such as "VISA". */
  network?: string;
  /** Id of a related transaction. For a refund, this is the id of the purchase. */
  originalTxnId?: string;
  cardHolder?: { firstName?: string; realId?: string };
  /** Down payment that the customer must make before the purchase can be converted to EMIs. */
  item?: { downPaymentAmt?: number; downPaymentType?: string };
  additionalTransactionDetails?: {
    /** If this field has any value, the transaction is a refund. */
    refund?: string | number | boolean;
    /** Backend's code for the type of transaction. */
    itc?: string;
    /** True if a foreign merchant has charged the card in rupees (dynamic currency conversion, DCC). */
    dcc?: boolean;
    merchant?: { city?: string; country?: string };
  };
  /** Reward points that the transaction earns. Use the class `Point` to parse these two fields. */
  pointsEarned?: unknown;
  pointsSettled?: unknown;
  /**
   * Total number of reward points that the transaction earns. Undefined on the details page, because only the monthly
   * lists contain this field.
   */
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

/** Parses a transaction from the backend, for lists and for the details page. */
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
