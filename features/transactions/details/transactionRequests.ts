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

/** A part of the amount: the price, a fee, a tax. */
export interface AmountEntry {
  id: string;
  displayText: string;
  currency: string;
  /** Absent where it can't be read. */
  amount?: number;
  /** Notes below, at the left and at the right. */
  subTextL?: string;
  subTextR?: string;
}

export interface TransactionDetails {
  /** Absent where the backend has nothing to say of it. */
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

/** Ids come from links, too. */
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

/** The plan by which a purchase can become EMIs; null for none. */
export const readEmiPlan = (transactionId: string): Promise<PlanId | null> =>
  new APIService(API_URLS.getEmiTxnIdPlanDetails, {
    method: 'POST',
    body: { creditProductId: TRANSACTION_TYPES.EMI, txnIds: [transactionId] },
    validator: (answer) => {
      const offer = checkForKey(transactionId, objectAt('data', answer), true);
      return (booleanAt('eligible', offer) && planIdAt('planDetails[0].planId', offer)) || null;
    },
  }).sendRequest();

/** Money that came back for a purchase: what of it has paid the bill, and what can go to a bank account. */
export interface Refund {
  title?: string;
  eligible: boolean;
  transferAmount?: number;
  unAdjustedAmount?: number;
  billedAdjustedAmount?: number;
  currentAdjustedAmount?: number;
}

/** "05-March-2025" as "05-03-2025". */
function getFormattedDate(transactionDate = ''): string {
  const [day, month = '', year] = transactionDate.split('-');
  return [day, getNumberFromMonth(month), year].join('-');
}

/** Null where there is nothing to tell: the backend names it by an empty title. */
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

/** A refund that has gone to a bank account. */
export interface RefundTransfer {
  /** By which the bank finds it. */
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
