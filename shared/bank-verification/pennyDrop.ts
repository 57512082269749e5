import { needed } from '../../core/errors/basicValidators';
import { getFormattedDate } from '../../core/helpers/dates';
import { flagAt, textAt } from '../../core/helpers/lookups';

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
    status: needed(flagAt('status', answer), 'status'),
    nameMatched: flagAt('nameMatched', answer) === true,
    accountHolderName: textAt('accountHolderName', answer),
    transactionId: textAt('pennyDropTxnRefId', answer) ?? textAt('pennyDropTxnId', answer),
    transactionDateTime: textAt('timeStamp', answer),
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
