/*
 * Shows the remaining time as minutes and seconds, and calls `onEnd` once none is left.
 */
import { useEffect } from 'react';
import { useSecondsLeft } from '../../../ui/useSecondsLeft';
import { VynText } from '../../../ui/VynText';

const two = (number: number) => String(number).padStart(2, '0');

/** The time until a booked call. Another call needs another key. */
export function CountDown({ seconds, onEnd }: { seconds: number; onEnd: () => void }) {
  const { left } = useSecondsLeft(seconds);
  useEffect(() => {
    if (left === 0) onEnd();
  }, [left]);
  // With 125 seconds left, this shows "02:05": 125 / 60 rounds down to 2, and the remainder is 5.
  return (
    <VynText size="l" fontStyle="bold" color="primary" accessibilityRole="timer">
      {`${two(Math.floor(left / 60))}:${two(left % 60)}`}
    </VynText>
  );
}
