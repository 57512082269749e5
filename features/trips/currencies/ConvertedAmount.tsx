import { type FontSize, VynText } from '../../../ui/VynText';
import { worthText } from './worthText';

interface ConvertedAmountProps {
  /** Absent while there is none. */
  amount: number | undefined;
  size?: FontSize;
}

/** Longer ones are written smaller: a few rupees are millions of some currencies. */
const LONG = 14;

export function ConvertedAmount({ amount, size = 'r' }: ConvertedAmountProps) {
  const text = amount === undefined ? ' -' : worthText(amount);
  return (
    <VynText
      size={text.length > LONG ? 'xs' : size}
      fontStyle="bold"
      textAlign="right"
      accessibilityLiveRegion="polite"
    >
      {text}
    </VynText>
  );
}
