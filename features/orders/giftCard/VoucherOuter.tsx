import type { ReactNode } from 'react';
import { GiftCardTicketFrame } from '../../../shared/store/giftCards/GiftCardTicketFrame';
import { CIRCLE_HEIGHT, getCalculations, type TicketShape } from './ticketHeights';

interface VoucherOuterProps extends TicketShape {
  upperComponent?: ReactNode;
  lowerComponent?: ReactNode;
  /** Background color of the page, so that the notches of the ticket look cut out. */
  circleColor?: string;
}

/** Shows a ticket with two parts: the product above, and the code or the buttons below. */
export function VoucherOuter({ upperComponent, lowerComponent, circleColor, ...shape }: VoucherOuterProps) {
  const { UPPER, LOWER } = getCalculations(shape);
  return (
    <GiftCardTicketFrame minHeights={[UPPER, LOWER]} notchSize={CIRCLE_HEIGHT} circleColor={circleColor}>
      {upperComponent}
      {lowerComponent}
    </GiftCardTicketFrame>
  );
}
