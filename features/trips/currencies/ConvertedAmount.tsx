import { useAnnouncement } from '../../../ui/AnnouncedText';
import { type FontSize, VynText } from '../../../ui/VynText';
import { worthText } from './worthText';

interface ConvertedAmountProps {
  /** Undefined until the amount is converted. */
  amount: number | undefined;
  size?: FontSize;
  /**
   * Currency name that screen readers announce after the amount. If undefined, screen readers don't announce the amount
   * when it changes.
   */
  heardIn?: string;
}

/**
 * Longer amounts get a smaller font size. They are common, because a few rupees are worth thousands in some currencies.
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
