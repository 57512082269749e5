import { getFormattedDate } from '../../core/helpers/dates';
import type { Order } from '../../shared/orders/Order';

/** "5th Mar". An older year is named, or the day would read as one of this year. Empty where nobody knows. */
function dayOf({ createdAt }: Pick<Order, 'createdAt'>): string {
  if (createdAt === undefined) return '';
  const isOfThisYear = new Date(createdAt).getFullYear() === new Date().getFullYear();
  return getFormattedDate({ date: createdAt, format: isOfThisYear ? 'Do MMM' : 'Do MMM YYYY' });
}

/** "Purchased on 5th Mar" */
export function purchaseDay(order: Pick<Order, 'createdAt'>): string {
  const day = dayOf(order);
  return day && `Purchased on ${day}`;
}
