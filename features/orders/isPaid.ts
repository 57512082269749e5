import type { Order } from '../../shared/orders/Order';
import { type OrderStateName, stateByTag } from '../../shared/orders/orderStates';

const unpaid: readonly OrderStateName[] = ['PAYMENT_PENDING', 'PAYMENT_FAILED'];

/** Whether money was taken, as far as anybody knows. Bills have tags of their own: there only the stage tells. */
export const isPaid = (order: Order): boolean =>
  !unpaid.includes(stateByTag(order)) && (order.stage !== 'INITIATE' || order.status === 'SUCCESS');
