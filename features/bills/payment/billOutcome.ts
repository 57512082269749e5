import { type Order, orderOf } from '../../../shared/orders/Order';
import { orderStates, stateByStage } from '../../../shared/orders/orderStates';
import type { PaymentCompletionResult } from '../../../shared/store/payment/PaymentFlow';
import { whyNotOrdered } from '../../../shared/store/payment/whyNotOrdered';

export type BillOutcome =
  | { is: 'order'; order: Order }
  /** The customer has cancelled the payment on the payment gateway's page. */
  | { is: 'cancelled' }
  /** The backend has created no order, so no money was debited. */
  | { is: 'refused'; message: string };

/**
 * Returns the payment result that the page must show. Returns null if there is nothing to show, for example because the
 * session has expired and the app already asks the customer to log in again.
 */
export function billOutcomeOf(result: PaymentCompletionResult): BillOutcome | null {
  if (result.errorType === 'API_ERROR') {
    const message = whyNotOrdered(result.data);
    return message ? { is: 'refused', message } : null;
  }
  if (result.status === 'CANCEL') return { is: 'cancelled' };
  const order = 'stage' in result ? orderOf(result) : undefined;
  return order ? { is: 'order', order } : null;
}

/** Returns true if the bill is paid or may still be paid, so that paying again could charge the customer twice. */
export const mayBePaid = (outcome: BillOutcome): boolean =>
  outcome.is === 'order' && orderStates[stateByStage(outcome.order)].means !== 'not bought';
