import { useEffect, useRef, useState } from 'react';
import { momentInIndia, twoDigits } from '../../../core/helpers/dates';
import { serverTime } from '../../../core/helpers/serverTime';
import { useCountdown } from '../../../ui/useCountdown';
import { VynText } from '../../../ui/VynText';

interface CountdownProps {
  /** First day of the campaign. The campaign starts on this day at midnight in India. */
  startingDate: Date;
  /** Called three seconds after the countdown has ended, because the backend may start the campaign a little late. */
  onEnd: () => void;
}

const END_DELAY_MS = 3000;

/** Shows the hours, minutes and seconds until a campaign starts: "49 : 05 : 03". */
export function Countdown({ startingDate, onEnd }: CountdownProps) {
  const [seconds] = useState(() =>
    Math.max(0, Math.floor((momentInIndia(startingDate).getTime() - serverTime()) / 1000)),
  );
  const { left } = useCountdown(seconds);
  const newestEnd = useRef(onEnd);
  useEffect(() => {
    newestEnd.current = onEnd;
  });
  const isOver = left === 0;
  useEffect(() => {
    if (!isOver) return;
    const timer = setTimeout(() => newestEnd.current(), END_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOver]);

  const parts = [Math.floor(left / 3600), Math.floor(left / 60) % 60, left % 60];
  return (
    <VynText fontStyle="bold" color="white" textAlign="left" accessibilityRole="timer">
      {parts.map(twoDigits).join(' : ')}
    </VynText>
  );
}
