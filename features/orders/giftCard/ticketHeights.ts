import type { Order } from '../../../shared/orders/Order';
import { SCREEN_HEIGHT } from '../../../ui/theme/THEME';

/** Of the notches on both sides of a ticket. */
export const CIRCLE_HEIGHT = 35;

export interface TicketShape {
  containerHeight?: number;
  /** The line between the two parts lies at this part of the height from below: 3 for a third. */
  shifter?: number;
}

/** How high the parts of a ticket are at least; they grow with what they hold. */
export function getCalculations({ containerHeight = 460, shifter = 3 }: TicketShape = {}) {
  const VOUCHER_HEIGHT = 0.8 * containerHeight;
  const UPPER = 0.9 * containerHeight - containerHeight / shifter - CIRCLE_HEIGHT / 2;
  return { VOUCHER_HEIGHT, UPPER, LOWER: VOUCHER_HEIGHT - UPPER };
}

/** The shape of a gift card's ticket: the more there is to copy, the more room has the lower part. */
export function getVoucherStyle({ voucher }: Order, showDetails = true): Required<TicketShape> {
  if (voucher && !showDetails) return { shifter: 2, containerHeight: SCREEN_HEIGHT / 1.3 };
  const { redemptionCode, redemptionPin, redemptionLink } = voucher ?? {};
  return redemptionCode && redemptionPin && redemptionLink
    ? { shifter: 1.75, containerHeight: SCREEN_HEIGHT / 1.4 }
    : { shifter: 2.25, containerHeight: SCREEN_HEIGHT / 1.6 };
}
