import { OrderStatus, type OrderStatusText } from '../../shared/orders/OrderStatus';
import type { TagTone } from '../../ui/Tag';

const { STATUS } = OrderStatus;

const tones: Readonly<Record<OrderStatusText, TagTone>> = {
  [STATUS.PAYMENT_PENDING]: 'open',
  [STATUS.PAYMENT_SUCCESS]: 'open',
  [STATUS.PAYMENT_FAILED]: 'bad',
  [STATUS.ORDER_PENDING]: 'open',
  [STATUS.ORDER_SUCCESS]: 'good',
  [STATUS.ORDER_FAILED]: 'bad',
  [STATUS.REFUND_PENDING]: 'open',
  [STATUS.REFUND_FAIL]: 'bad',
  [STATUS.REFUND_SUCCESS]: 'good',
  [STATUS.GIFTED]: 'good',
  [STATUS.ACTIVE]: 'good',
  [STATUS.EXPIRING_SOON]: 'open',
  [STATUS.EXPIRED]: 'past',
  [STATUS.CANCELLED]: 'past',
  [STATUS.REDEEMED]: 'past',
  [STATUS.DEFAULT]: 'open',
};

/** "past": nothing can come of it any more. */
export const toneOf = (status: OrderStatusText): TagTone => tones[status];

/** What is over steps back. */
export const opacityOf = (status: OrderStatusText): number => (toneOf(status) === 'past' ? 0.6 : 1);

/** The word for customers; nothing where nobody knows how an order stands. */
export const tagOf = (status: OrderStatusText): string | undefined =>
  status === STATUS.DEFAULT ? undefined : status;
