import type { Order } from '../../shared/orders/Order';
import { type OrderStateName, stateByTag } from '../../shared/orders/orderStates';

const unpaid: readonly OrderStateName[] = ['PAYMENT_PENDING', 'PAYMENT_FAILED'];

/**
 * Returns true if the customer has paid the order, even if the order isn't completed yet. Also checks the stage,
 * because the tags of bill payments don't contain the payment status.
 */
export const isPaid = (order: Order): boolean =>
  !unpaid.includes(stateByTag(order)) && (order.stage !== 'INITIATE' || order.status === 'SUCCESS');
