import type { Order } from '../../../shared/orders/Order';

/**
 * Returns the value of a gift card in rupees. The customer may have paid less by card, because reward points can pay a
 * part.
 */
export const worthOf = ({ payeeAmount, netAmount }: Order): number | undefined => payeeAmount ?? netAmount;
