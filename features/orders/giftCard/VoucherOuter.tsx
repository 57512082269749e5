import type { ReactNode } from 'react';
import { GiftCardTicketFrame } from '../../../shared/store/giftCards/GiftCardTicketFrame';
import { CIRCLE_HEIGHT, getCalculations, type TicketShape } from './ticketHeights';

interface VoucherOuterProps extends TicketShape {
  upperComponent?: ReactNode;
  lowerComponent?: ReactNode;
  /** That of the page, so that the notches look cut out. */
  circleColor?: string;
}

/** A ticket: what was bought, and below the line what makes use of it. */
export function VoucherOuter({ upperComponent, lowerComponent, circleColor, ...shape }: VoucherOuterProps) {
  const { UPPER, LOWER } = getCalculations(shape);
  return (
    <GiftCardTicketFrame minHeights={[UPPER, LOWER]} notchSize={CIRCLE_HEIGHT} circleColor={circleColor}>
      {upperComponent}
      {lowerComponent}
    </GiftCardTicketFrame>
  );
}
