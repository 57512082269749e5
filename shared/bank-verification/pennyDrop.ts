import { required } from '../../core/errors/basicValidators';
import { getFormattedDate } from '../../core/helpers/dates';
import { booleanAt, stringAt } from '../../core/helpers/lookups';

/** Result of the ₹1 payment that verifies an account (penny drop). */
export interface PennyDrop {
  status: boolean;
  nameMatched: boolean;
  accountHolderName?: string;
  transactionId?: string;
  transactionDateTime?: string;
}

export function pennyDropValidator(answer: unknown): PennyDrop {
  return {
    status: required(booleanAt('status', answer), 'status'),
    nameMatched: booleanAt('nameMatched', answer) === true,
    accountHolderName: stringAt('accountHolderName', answer),
    transactionId: stringAt('pennyDropTxnRefId', answer) ?? stringAt('pennyDropTxnId', answer),
    transactionDateTime: stringAt('timeStamp', answer),
  };
}

/** Returns the time and the reference number of the payment, on two lines. */
export const receiptOf = ({ transactionId, transactionDateTime }: PennyDrop): string =>
  [
    transactionDateTime && getFormattedDate({ date: transactionDateTime, format: 'DD MMM YYYY, hh:mm A' }),
    transactionId && `Reference ${transactionId}`,
  ]
    .filter(Boolean)
    .join('\n');
