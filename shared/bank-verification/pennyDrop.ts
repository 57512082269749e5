import { required } from '../../core/errors/basicValidators';
import { getFormattedDate } from '../../core/helpers/dates';
import { booleanAt, stringAt } from '../../core/helpers/lookups';

/** What became of the rupee that the bank sent. */
export interface PennyDrop {
  status: boolean;
  nameMatched: boolean;
  /** As the bank knows the account's owner. */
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

/** When it was sent, and its number at the bank. */
export const receiptOf = ({ transactionId, transactionDateTime }: PennyDrop): string =>
  [
    transactionDateTime && getFormattedDate({ date: transactionDateTime, format: 'DD MMM YYYY, hh:mm A' }),
    transactionId && `Reference ${transactionId}`,
  ]
    .filter(Boolean)
    .join('\n');
