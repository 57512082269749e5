import type { Order } from '../../../shared/orders/Order';

/** In rupees. Where points have paid a part, the card has cost its buyer less than it is worth. */
export const worthOf = ({ payeeAmount, netAmount }: Order): number | undefined => payeeAmount ?? netAmount;
