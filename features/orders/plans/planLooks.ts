import { getFormattedDate } from '../../../core/helpers/dates';
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import { type Order, statusTextOf } from '../../../shared/orders/Order';
import { OrderStatus, type OrderStatusText } from '../../../shared/orders/OrderStatus';
import type { TagTone } from '../../../ui/Tag';
import { palette } from '../../../ui/theme/palette';
import { outcomeOf } from '../outcomes';

const { STATUS } = OrderStatus;

/** What the owner of a home-service plan can do with it. */
export const btnType = keysAsValues('DETAILS', 'RETRY', 'SCHEDULE', 'RENEW');
export type PlanButton = keyof typeof btnType;

export const buttonTexts: Readonly<Record<PlanButton, string>> = {
  DETAILS: 'Details',
  RETRY: 'Retry',
  SCHEDULE: 'Schedule',
  RENEW: 'Renew',
};

const { DETAILS, RETRY, SCHEDULE, RENEW } = btnType;

const buttons: Readonly<Partial<Record<OrderStatusText, readonly PlanButton[]>>> = {
  [STATUS.ACTIVE]: [DETAILS, SCHEDULE],
  [STATUS.ORDER_SUCCESS]: [DETAILS, SCHEDULE],
  [STATUS.EXPIRING_SOON]: [DETAILS, RENEW],
  [STATUS.EXPIRED]: [DETAILS, RENEW],
  [STATUS.CANCELLED]: [DETAILS, RENEW],
  // Whoever pays again for what is still open pays twice.
  [STATUS.PAYMENT_FAILED]: [DETAILS, RETRY],
  [STATUS.ORDER_FAILED]: [DETAILS, RETRY],
};

export const getOrderListButtons = (status: OrderStatusText): readonly PlanButton[] =>
  buttons[status] ?? [DETAILS];

/** Somebody comes and repairs it as long as the plan runs. */
export const mayBeUsed = (status: OrderStatusText): boolean =>
  [STATUS.ACTIVE, STATUS.ORDER_SUCCESS, STATUS.EXPIRING_SOON].some((each) => each === status);

/** The ground of a plan's card, from one corner to the other. */
export const grounds: Readonly<Record<TagTone, readonly [string, string]>> = {
  good: [palette.greenTint, palette.white],
  open: [palette.amberTint, palette.white],
  bad: [palette.redTint, palette.white],
  past: [palette.line, palette.white],
};

/** "March 5th 2027"; nothing where nobody knows. */
export const membershipDay = (time: number | undefined): string | undefined =>
  time === undefined ? undefined : getFormattedDate({ date: time, format: 'MMMM Do YYYY' });

/** What there is to know of a plan at a glance. */
export function getFacilitiesDescription(order: Order): string {
  const status = statusTextOf(order);
  const end = membershipDay(order.membership?.endDate);
  if (!end) return outcomeOf(status).description[0];
  return `${status === STATUS.EXPIRED ? 'Ended on' : 'Valid till'} ${end}`;
}
