import { getFormattedDate } from '../../../core/helpers/dates';
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import type { Order } from '../../../shared/orders/Order';
import { type OrderStateName, orderStates, stateByTag } from '../../../shared/orders/orderStates';
import type { TagTone } from '../../../ui/Tag';
import { palette } from '../../../ui/theme/palette';

const btnType = keysAsValues('DETAILS', 'RETRY', 'SCHEDULE', 'RENEW');
export type PlanButton = keyof typeof btnType;

export const buttonTexts: Readonly<Record<PlanButton, string>> = {
  DETAILS: 'Details',
  RETRY: 'Retry',
  SCHEDULE: 'Schedule',
  RENEW: 'Renew',
};

const { DETAILS, RETRY, SCHEDULE, RENEW } = btnType;

const buttons: Readonly<Partial<Record<OrderStateName, readonly PlanButton[]>>> = {
  ACTIVE: [DETAILS, SCHEDULE],
  ORDER_SUCCESS: [DETAILS, SCHEDULE],
  EXPIRING_SOON: [DETAILS, RENEW],
  EXPIRED: [DETAILS, RENEW],
  CANCELLED: [DETAILS, RENEW],
  REFUND_PENDING: [DETAILS, RENEW],
  REFUND_SUCCESS: [DETAILS, RENEW],
  REFUND_FAIL: [DETAILS, RENEW],
  // Pending payments also have a "Retry" button, because the customer has usually left the payment page without paying.
  // If the first payment may still succeed, the app asks for confirmation before the second payment.
  PAYMENT_PENDING: [DETAILS, RETRY],
  PAYMENT_FAILED: [DETAILS, RETRY],
  ORDER_FAILED: [DETAILS, RETRY],
};

export const getOrderListButtons = (state: OrderStateName): readonly PlanButton[] =>
  buttons[state] ?? [DETAILS];

/** Returns true if the home-service plan is valid, so that the customer can schedule a visit. */
export const mayBeUsed = (state: OrderStateName): boolean =>
  state === 'ACTIVE' || state === 'ORDER_SUCCESS' || state === 'EXPIRING_SOON';

/** Gradient colours at the top of a home-service plan, by status. */
export const grounds: Readonly<Record<TagTone, readonly [string, string]>> = {
  good: [palette.greenTint, palette.white],
  open: [palette.amberTint, palette.white],
  bad: [palette.redTint, palette.white],
  past: [palette.line, palette.white],
};

/** Formats the first or last day of a home-service plan: "March 5th 2027". Returns undefined if the date is unknown. */
export const membershipDay = (time: number | undefined): string | undefined =>
  time === undefined ? undefined : getFormattedDate({ date: time, format: 'MMMM Do YYYY' });

/**
 * Returns the last day of a home-service plan: "Valid till March 5th 2027". If the date is unknown, or if the order has
 * failed or was cancelled, returns a text about the plan's status.
 */
export function getFacilitiesDescription(order: Order): string {
  const state = stateByTag(order);
  const end = membershipDay(order.membership?.endDate);
  const { means, store } = orderStates[state];
  if (!end || means === 'not bought') return store.paragraphs[0];
  return `${state === 'EXPIRED' ? 'Ended on' : 'Valid till'} ${end}`;
}
