import type { ReactNode } from 'react';
import { GiftCardTicketFrame } from '../../../shared/store/giftCards/GiftCardTicketFrame';
import { CIRCLE_HEIGHT, getCalculations, type TicketShape } from './ticketHeights';

interface VoucherOuterProps extends TicketShape {
  upperComponent?: ReactNode;
  lowerComponent?: ReactNode;
  /** Background colour of the page. The notches of the ticket have this colour, so that they look cut out. */
  circleColor?: string;
}

/** Picture of a paper ticket with two halves: the product above, and the code or buttons below. */
export function VoucherOuter({ upperComponent, lowerComponent, circleColor, ...shape }: VoucherOuterProps) {
  const { UPPER, LOWER } = getCalculations(shape);
  return (
    <GiftCardTicketFrame minHeights={[UPPER, LOWER]} notchSize={CIRCLE_HEIGHT} circleColor={circleColor}>
      {upperComponent}
      {lowerComponent}
    </GiftCardTicketFrame>
  );
}
