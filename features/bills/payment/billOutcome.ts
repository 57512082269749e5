import { type Order, orderOf } from '../../../shared/orders/Order';
import type { PaymentCompletionResult } from '../../../shared/store/payment/PaymentFlow';
import { whyNotOrdered } from '../../../shared/store/payment/whyNotOrdered';

/** How the payment of a bill or a recharge has ended, as far as anybody knows. */
export type BillOutcome =
  | { is: 'order'; order: Order }
  /** On the gateway's page. */
  | { is: 'cancelled' }
  /** There is no order, so that no money can have moved. */
  | { is: 'refused'; message: string }
  | { is: 'unknown' };

export function billOutcomeOf(result: PaymentCompletionResult): BillOutcome {
  if (result.errorType === 'API_ERROR') {
    const message = whyNotOrdered(result.data);
    return message ? { is: 'refused', message } : { is: 'unknown' };
  }
  if (result.status === 'CANCEL') return { is: 'cancelled' };
  const order = 'stage' in result ? orderOf(result) : undefined;
  return order ? { is: 'order', order } : { is: 'unknown' };
}

/** Whether who pays once more may pay twice. */
export function mayBePaid(outcome: BillOutcome): boolean {
  if (outcome.is === 'unknown') return true;
  return outcome.is === 'order' && outcome.order.status !== 'FAIL' && outcome.order.stage !== 'REFUND';
}
