import type { Order } from '../../../shared/orders/Order';
import { SCREEN_HEIGHT } from '../../../ui/theme/THEME';

export const CIRCLE_HEIGHT = 35;

export interface TicketShape {
  containerHeight?: number;
  /** Divisor for the height of the lower part: 3 means about one third of the whole height. */
  shifter?: number;
}

/**
 * Returns the minimum height of a gift card's ticket, and of its upper and lower half. Both halves grow with their
 * content.
 */
export function getCalculations({ containerHeight = 460, shifter = 3 }: TicketShape = {}) {
  const VOUCHER_HEIGHT = 0.8 * containerHeight;
  const UPPER = 0.9 * containerHeight - containerHeight / shifter - CIRCLE_HEIGHT / 2;
  return { VOUCHER_HEIGHT, UPPER, LOWER: VOUCHER_HEIGHT - UPPER };
}

/** Returns the shape of a gift card's ticket. The lower half is larger if it contains a code, a PIN and a link. */
export function getVoucherStyle({ voucher }: Order, showDetails = true): Required<TicketShape> {
  if (voucher && !showDetails) return { shifter: 2, containerHeight: SCREEN_HEIGHT / 1.3 };
  const { redemptionCode, redemptionPin, redemptionLink } = voucher ?? {};
  return redemptionCode && redemptionPin && redemptionLink
    ? { shifter: 1.75, containerHeight: SCREEN_HEIGHT / 1.4 }
    : { shifter: 2.25, containerHeight: SCREEN_HEIGHT / 1.6 };
}
