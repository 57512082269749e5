import { paramsOf } from '../links/paramsOf';
import { pushFieldsOf } from './pushFields';
import { SELECTED_TRANSACTION_DATA } from './SELECTED_TRANSACTION_DATA';

/** Names the declined transaction that the approval screens open with. */
export function handOverTransaction(data: unknown): void {
  const { transactionId = null, rrn, currency } = pushFieldsOf(data);
  // Despite its name the field can hold a record with the number in it.
  const details = paramsOf(currency);
  Object.assign(SELECTED_TRANSACTION_DATA, {
    transactionId,
    data: Object.keys(details).length > 0 ? details : { rrn },
  });
}
