import { getFormattedDate } from '../../core/helpers/dates';
import type { Order } from '../../shared/orders/Order';

/**
 * Formats the day of a purchase: "5th Mar", or "5th Mar 2024" if it wasn't this year. Returns "" if the date is
 * unknown.
 */
function dayOf({ createdAt }: Pick<Order, 'createdAt'>): string {
  if (createdAt === undefined) return '';
  const isOfThisYear = new Date(createdAt).getFullYear() === new Date().getFullYear();
  return getFormattedDate({ date: createdAt, format: isOfThisYear ? 'Do MMM' : 'Do MMM YYYY' });
}

export function purchaseDay(order: Pick<Order, 'createdAt'>): string {
  const day = dayOf(order);
  return day && `Purchased on ${day}`;
}
