import { type Order, orderOf } from '../../../shared/orders/Order';
import { orderStates, stateByStage } from '../../../shared/orders/orderStates';
import type { PaymentCompletionResult } from '../../../shared/store/payment/PaymentFlow';
import { whyNotOrdered } from '../../../shared/store/payment/whyNotOrdered';

/** How the payment of a bill or a recharge has ended, as far as anybody knows. */
export type BillOutcome =
  | { is: 'order'; order: Order }
  /** On the gateway's page. */
  | { is: 'cancelled' }
  /** There is no order, so that no money can have moved. */
  | { is: 'refused'; message: string };

/** Null where there is nothing to say: after the end of a session the app's own dialog asks to sign in again. */
export function billOutcomeOf(result: PaymentCompletionResult): BillOutcome | null {
  if (result.errorType === 'API_ERROR') {
    const message = whyNotOrdered(result.data);
    return message ? { is: 'refused', message } : null;
  }
  if (result.status === 'CANCEL') return { is: 'cancelled' };
  const order = 'stage' in result ? orderOf(result) : undefined;
  return order ? { is: 'order', order } : null;
}

/** Whether who pays once more may pay twice. */
export const mayBePaid = (outcome: BillOutcome): boolean =>
  outcome.is === 'order' && orderStates[stateByStage(outcome.order)].means !== 'not bought';
