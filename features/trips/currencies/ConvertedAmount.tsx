import { useAnnouncement } from '../../../ui/AnnouncedText';
import { type FontSize, VynText } from '../../../ui/VynText';
import { worthText } from './worthText';

interface ConvertedAmountProps {
  /** Undefined until the amount has been converted. */
  amount: number | undefined;
  size?: FontSize;
  /** Currency that a screen reader announces with the amount. Without it, the amount isn't announced. */
  heardIn?: string;
}

/**
 * Maximum number of characters for the normal font size. Longer amounts are smaller, because a few rupees can be
 * millions in other currencies.
 */
const MAX_LARGE_LENGTH = 14;

export function ConvertedAmount({ amount, size = 'r', heardIn }: ConvertedAmountProps) {
  const text = amount === undefined ? ' -' : worthText(amount);
  useAnnouncement(heardIn && amount !== undefined && `${text} ${heardIn}`);
  return (
    <VynText size={text.length > MAX_LARGE_LENGTH ? 'xs' : size} fontStyle="bold" textAlign="right">
      {text}
    </VynText>
  );
}
