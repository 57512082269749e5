import { timeLeft } from '../../core/helpers/dates';
import { useCountdown } from '../../ui/useCountdown';
import { VynText } from '../../ui/VynText';

/** Countdown to a booked video call. Use another `key` for another call, because `seconds` is only read once. */
export function CountDown({ seconds, onEnd }: { seconds: number; onEnd: () => void }) {
  const { left } = useCountdown(seconds, { onEnd });
  return (
    <VynText size="l" fontStyle="bold" color="primary" accessibilityRole="timer">
      {timeLeft(left)}
    </VynText>
  );
}
