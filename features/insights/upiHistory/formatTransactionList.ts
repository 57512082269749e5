import { getFormattedDate } from '../../../core/helpers/dates';
import { stringAt } from '../../../core/helpers/lookups';
import { bankAccountTypes, payType } from '../../../shared/upi/bridge/upiEnums';
import type { TransactionReference } from '../../../shared/upi/details/TransactionReference';
import {
  getStatusPillData,
  getTitleBar,
  type TitleBar,
  type Transaction,
} from '../../../shared/upi/details/transactionParts';
import { getTransactionType } from '../../../shared/upi/details/transactionTypes';

interface RowLogo {
  type: 'text' | 'png';
  /** First letter of the other person's name, or the name of a logo: "Rupay" or "Lite". */
  value: string;
}

export interface TransactionRow {
  id: string;
  name: string;
  time: string;
  logo: RowLogo;
  amount: TitleBar['amount'];
  status: { text: string; color: string };
  /** Reference with which the app loads the payment's details. */
  action: TransactionReference;
}

function getTransactionListLogo(transaction: Transaction, name: string): RowLogo {
  if (transaction.payerAccType === bankAccountTypes.CREDIT) return { type: 'png', value: 'Rupay' };
  if (transaction.transactionType === payType.LITE_PAY) return { type: 'png', value: 'Lite' };
  return { type: 'text', value: [...name][0] ?? '' };
}

/** Formats the date of a payment. The year is only included if it isn't the current year. */
function getTransactionListTime(date: string): string {
  const day = new Date(date);
  const year = day.getFullYear() === new Date().getFullYear() ? '' : ' YYYY';
  return getFormattedDate({ date: day, format: `DD MMM${year}, hh:mm A` });
}

function rowOf(listed: Transaction): TransactionRow {
  const transaction = { ...listed, type: getTransactionType(listed) };
  const { name, amount } = getTitleBar(transaction);
  const date = stringAt('transactionTimestamp', listed);
  return {
    id: stringAt('gatewayReferenceId', listed) ?? '',
    name,
    time: date ? getTransactionListTime(date) : '',
    logo: getTransactionListLogo(listed, name),
    amount,
    status: getStatusPillData(transaction),
    action: {
      upiRequestId: stringAt('gatewayTransactionId', listed),
      type: stringAt('type', listed),
      selfInitiated: stringAt('selfInitiated', listed),
      transactionTimestamp: date,
    },
  };
}

/** Returns a row for each payment. Payments with invalid data are skipped, so that the other rows still appear. */
export const formatTransactionList = (list: readonly Transaction[]): TransactionRow[] =>
  list.flatMap((transaction) => {
    try {
      return [rowOf(transaction)];
    } catch {
      return [];
    }
  });
