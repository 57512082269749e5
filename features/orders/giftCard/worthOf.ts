import type { Order } from '../../../shared/orders/Order';

/**
 * Returns the value of a gift card in rupees. The value can be higher than the amount paid, because reward points may
 * have paid a part.
 */
export const worthOf = ({ payeeAmount, netAmount }: Order): number | undefined => payeeAmount ?? netAmount;
