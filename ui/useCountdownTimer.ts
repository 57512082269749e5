import { useEffect, useRef, useState } from 'react';

const SECOND = 1000;

/** Counts the seconds down to 0, then calls `onEnd`; at once when it starts there. */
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
