import { useEffect, useRef, useState } from 'react';

/**
 * Counts whole seconds down while `isRunning` and calls `onEnd` once. It counts against the clock, because a phone
 * stops the ticks of an app in the background.
 */
export function useDealCountdown(total: number, isRunning: boolean, onEnd?: () => void): number {
  const [left, setLeft] = useState(total);
  const newest = useRef({ left: total, hasEnded: false, onEnd });
  useEffect(() => {
    newest.current.onEnd = onEnd;
  });

  useEffect(() => {
    const count = newest.current;
    if (!isRunning || count.hasEnded) return;
    const end = Date.now() + count.left * 1000;
    const tick = setInterval(() => {
      count.left = Math.max(Math.round((end - Date.now()) / 1000), 0);
      setLeft(count.left);
      if (count.left > 0) return;
      clearInterval(tick);
      count.hasEnded = true;
      count.onEnd?.();
    }, 1000);
    return () => clearInterval(tick);
  }, [isRunning]);

  return left;
}
