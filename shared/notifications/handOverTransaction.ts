import { paramsOf } from '../links/paramsOf';
import { pushFieldsOf } from './pushFields';
import { SELECTED_TRANSACTION_DATA } from './SELECTED_TRANSACTION_DATA';

/** Stores the declined purchase from a push notification, so that the next page can show it. */
export function handOverTransaction(data: unknown): void {
  const { transactionId = null, rrn, currency } = pushFieldsOf(data);
  // Despite its name, `currency` can contain a JSON object with the details of the purchase.
  const details = paramsOf(currency);
  Object.assign(SELECTED_TRANSACTION_DATA, {
    transactionId,
    data: Object.keys(details).length > 0 ? details : { rrn },
  });
}
