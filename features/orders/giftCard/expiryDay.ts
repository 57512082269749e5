import { getFormattedDate } from '../../../core/helpers/dates';
import type { Order } from '../../../shared/orders/Order';

/** Formats the expiry date of a gift card: "Mar 05, 2027". Returns undefined if the date is unknown. */
export const expiryDay = ({ voucher }: Order): string | undefined =>
  voucher?.expiryDate === undefined
    ? undefined
    : getFormattedDate({ date: voucher.expiryDate, format: 'MMM DD, YYYY' });
