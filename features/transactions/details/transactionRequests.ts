import { recordValidator } from '../../../core/errors/basicValidators';
import { getNumberFromMonth } from '../../../core/helpers/dates';
import {
  booleanAt,
  checkForKey,
  checkInNested,
  idAt,
  objectAt,
  objectsAt,
  stringAt,
} from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { type PlanId, planIdAt } from '../../../shared/emi/conversion/PreConversionData';
import { type CardTransaction, transactionOf } from '../../../shared/transactions/CardTransaction';

/** Part of a transaction's amount, such as the price, a fee or a tax. */
export interface AmountEntry {
  id: string;
  displayText: string;
  currency: string;
  /** Undefined if the backend sent no valid amount. */
  amount?: number;
  /** Small texts below the amount: `subTextL` on the left, `subTextR` on the right. */
  subTextL?: string;
  subTextR?: string;
}

export interface TransactionDetails {
  /** Undefined if the backend has no data about the transaction yet. */
  transaction?: CardTransaction;
  entries: AmountEntry[];
}

const entryOf = (record: Record<string, unknown>, index: number): AmountEntry => ({
  id: idAt('id', record) ?? `at ${index}`,
  displayText: stringAt('displayText', record) ?? '',
  currency: stringAt('currency', record) ?? '₹',
  amount: amountAt('amount', record),
  subTextL: stringAt('subTextL', record),
  subTextR: stringAt('subTextR', record),
});

/** Fetches the details of a transaction. The id is URL-encoded, because it can come from a deep link. */
export const readTransaction = (transactionId: string): Promise<TransactionDetails> =>
  new APIService(API_URLS.getTransactionDetails, {
    pathParams: `/${encodeURIComponent(transactionId)}`,
    validator: (answer) => {
      const record = objectAt('transaction.transactionDetails', recordValidator(answer));
      return {
        transaction: record && transactionOf(record),
        entries: (objectsAt('transaction.entries', answer) ?? []).map(entryOf),
      };
    },
  }).sendRequest();

/**
 * Returns the id of the EMI plan to which a transaction can be converted. Null if the transaction can't be converted.
 */
export const readEmiPlan = (transactionId: string): Promise<PlanId | null> =>
  new APIService(API_URLS.getEmiTxnIdPlanDetails, {
    method: 'POST',
    body: { creditProductId: TRANSACTION_TYPES.EMI, txnIds: [transactionId] },
    validator: (answer) => {
      const offer = checkForKey(transactionId, objectAt('data', answer), true);
      return (booleanAt('eligible', offer) && planIdAt('planDetails[0].planId', offer)) || null;
    },
  }).sendRequest();

/**
 * Refund of a transaction. A part of the refund may have paid the card's bill, and the customer can transfer the rest
 * to a bank account.
 */
export interface Refund {
  title?: string;
  eligible: boolean;
  transferAmount?: number;
  unAdjustedAmount?: number;
  billedAdjustedAmount?: number;
  currentAdjustedAmount?: number;
}

/** Replaces the month's name by its number: "05-March-2025" → "05-03-2025". */
function getFormattedDate(transactionDate = ''): string {
  const [day, month = '', year] = transactionDate.split('-');
  return [day, getNumberFromMonth(month), year].join('-');
}

/**
 * Returns the refund of a transaction. Null if the transaction has no refund. In this case, the backend sends an empty
 * title.
 */
export const readRefund = ({
  transactionId = '',
  transactionDate,
}: CardTransaction): Promise<Refund | null> =>
  new APIService(API_URLS.getRefundEligibility, {
    queryParams: { captureDate: getFormattedDate(transactionDate), txnId: transactionId },
    validator: (answer) =>
      checkInNested('item.title', recordValidator(answer), true) === ''
        ? null
        : {
            title: stringAt('item.title', answer),
            eligible: booleanAt('eligible', answer) ?? false,
            transferAmount: amountAt('transferAmount', answer),
            unAdjustedAmount: amountAt('unAdjustedAmount', answer),
            billedAdjustedAmount: amountAt('billedAdjustedAmount', answer),
            currentAdjustedAmount: amountAt('currentAdjustedAmount', answer),
          },
  }).sendRequest();

export interface RefundTransfer {
  /** Unique transaction reference (UTR), with which the customer's bank can find the transfer. */
  utr?: string;
  date?: string;
}

export const readTransfer = (txnId: string, refund: string | number | boolean): Promise<RefundTransfer> =>
  new APIService(API_URLS.getRefundUTR, {
    queryParams: { txnId, refund },
    validator: (answer) => ({
      utr: idAt('utr', recordValidator(answer)),
      date: stringAt('date', answer),
    }),
  }).sendRequest();
