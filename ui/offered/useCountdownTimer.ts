import { useEffect, useRef, useState } from 'react';

const SECOND = 1000;

/** Counts down seconds and calls `onEnd` at 0, or immediately if the countdown starts at 0. */
export function useCountdownTimer(seconds: number, onEnd?: () => void) {
  const [time, reset] = useState(seconds);
  const newestEnd = useRef(onEnd);
  useEffect(() => {
    newestEnd.current = onEnd;
  });

  useEffect(() => {
    if (time <= 0) {
      newestEnd.current?.();
      return;
    }
    const tick = setTimeout(() => reset(time - 1), SECOND);
    return () => clearTimeout(tick);
  }, [time]);

  return { time, reset };
}
