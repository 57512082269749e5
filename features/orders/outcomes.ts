import { type Order, statusTextOf } from '../../shared/orders/Order';
import { OrderStatus, type OrderStatusText } from '../../shared/orders/OrderStatus';

const { STATUS } = OrderStatus;

interface Outcome {
  title: string;
  /** What became of the money; a paragraph each. */
  description: readonly string[];
  /** False: nothing was bought, and whoever likes can try again. Null: it is still open, and paying again pays twice. */
  isGood: boolean | null;
}

const PAID_ONCE = 'There is no need to pay again.';

const done: Outcome = {
  title: 'Order successful',
  description: ['It is paid, and kept in My Purchases.'],
  isGood: true,
};
const placing: Outcome = {
  title: 'Order on its way',
  description: ['Your payment has arrived. We are placing your order.', PAID_ONCE],
  isGood: null,
};
const failed = (money: string, title = 'Order failed'): Outcome => ({
  title,
  description: [money],
  isGood: false,
});
const returning = failed('Your money is on its way back to where it came from.');

const outcomes: Readonly<Record<OrderStatusText, Outcome>> = {
  [STATUS.PAYMENT_PENDING]: {
    title: 'Payment pending',
    description: [
      'Your bank has not confirmed the payment yet.',
      'If you have paid, there is no need to pay again.',
    ],
    isGood: null,
  },
  [STATUS.PAYMENT_SUCCESS]: placing,
  [STATUS.PAYMENT_FAILED]: failed(
    'If money was taken, it goes back to where it came from.',
    'Payment failed',
  ),
  [STATUS.ORDER_PENDING]: placing,
  [STATUS.ORDER_SUCCESS]: done,
  [STATUS.GIFTED]: done,
  [STATUS.ACTIVE]: done,
  [STATUS.EXPIRING_SOON]: done,
  [STATUS.EXPIRED]: done,
  [STATUS.REDEEMED]: done,
  [STATUS.ORDER_FAILED]: returning,
  [STATUS.CANCELLED]: { ...returning, title: 'Order cancelled' },
  [STATUS.REFUND_PENDING]: returning,
  [STATUS.REFUND_SUCCESS]: failed('Your money was returned to where it came from.'),
  [STATUS.REFUND_FAIL]: failed('We could not return your money yet. Please write to us.'),
  [STATUS.DEFAULT]: {
    title: 'We are checking your order',
    description: [
      'It is not known yet what became of the payment.',
      'Please look in My Purchases before you pay again.',
    ],
    isGood: null,
  },
};

/** What an order's status means for whoever has paid. */
export const outcomeOf = (status: OrderStatusText): Outcome => outcomes[status];

const refunds: Readonly<Record<string, OrderStatusText>> = {
  SUCCESS: STATUS.REFUND_SUCCESS,
  FAIL: STATUS.REFUND_FAIL,
  PENDING: STATUS.REFUND_PENDING,
};

/** How an order stands, by the company's last word on its payment. */
export function orderStatusOf({
  stage = '',
  status = '',
  tags,
}: {
  stage?: string;
  status?: string;
  tags?: unknown;
}): OrderStatusText {
  // Where money goes back, whoever has paid wants to know how far it is.
  if (stage === 'REFUND' && Object.hasOwn(refunds, status)) return refunds[status];
  const reached = OrderStatus.afterOrder(stage, status);
  return reached === STATUS.ORDER_SUCCESS && tags === STATUS.GIFTED ? STATUS.GIFTED : reached;
}

const unpaid: readonly OrderStatusText[] = [STATUS.PAYMENT_PENDING, STATUS.PAYMENT_FAILED];

/** Whether money was taken, as far as anybody knows. Bills have tags of their own: there only the stage tells. */
export const isPaid = (order: Order): boolean =>
  !unpaid.includes(statusTextOf(order)) && (order.stage !== 'INITIATE' || order.status === 'SUCCESS');
