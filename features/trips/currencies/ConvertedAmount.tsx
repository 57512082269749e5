import { useAnnouncement } from '../../../ui/AnnouncedText';
import { type FontSize, VynText } from '../../../ui/VynText';
import { worthText } from './worthText';

interface ConvertedAmountProps {
  /** Absent while there is none. */
  amount: number | undefined;
  size?: FontSize;
  /** Its currency, where the amount answers what somebody asks and has to be heard. */
  heardIn?: string;
}

/** Longer ones are written smaller: a few rupees are millions of some currencies. */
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
