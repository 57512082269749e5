import { getFormattedDate } from '../../../core/helpers/dates';
import type { Order } from '../../../shared/orders/Order';

/** "Mar 05, 2027"; nothing where nobody knows. */
export const expiryDay = ({ voucher }: Order): string | undefined =>
  voucher?.expiryDate === undefined
    ? undefined
    : getFormattedDate({ date: voucher.expiryDate, format: 'MMM DD, YYYY' });
