import { timeLeft } from '../../core/helpers/dates';
import { useCountdown } from '../../ui/useCountdown';
import { VynText } from '../../ui/VynText';

/** The time until a booked call. Another call needs another key. */
export function CountDown({ seconds, onEnd }: { seconds: number; onEnd: () => void }) {
  const { left } = useCountdown(seconds, { onEnd });
  return (
    <VynText size="l" fontStyle="bold" color="primary" accessibilityRole="timer">
      {timeLeft(left)}
    </VynText>
  );
}
