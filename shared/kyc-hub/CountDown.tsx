import { timeLeft } from '../../core/helpers/dates';
import { useCountdown } from '../../ui/useCountdown';
import { VynText } from '../../ui/VynText';

/**
 * Countdown to a booked video call. Change the `key` together with `seconds`, because `seconds` is only read when the
 * component mounts.
 */
export function CountDown({ seconds, onEnd }: { seconds: number; onEnd: () => void }) {
  const { left } = useCountdown(seconds, { onEnd });
  return (
    <VynText size="l" fontStyle="bold" color="primary" accessibilityRole="timer">
      {timeLeft(left)}
    </VynText>
  );
}
