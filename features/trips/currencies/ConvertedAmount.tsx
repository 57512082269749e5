import { useAnnouncement } from '../../../ui/AnnouncedText';
import { type FontSize, VynText } from '../../../ui/VynText';
import { worthText } from './worthText';

interface ConvertedAmountProps {
  /** Amount to show. Undefined until the amount is converted. */
  amount: number | undefined;
  size?: FontSize;
  /**
   * Currency code that screen readers announce after the amount. If undefined, screen readers don't announce the amount
   * when it changes.
   */
  heardIn?: string;
}

/**
 * Maximum number of characters in the normal font size. Longer amounts get a smaller font size, because a few rupees
 * can be worth thousands in other currencies.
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
