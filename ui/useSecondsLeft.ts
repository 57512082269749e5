import { useEffect, useState } from 'react';

/**
 * Counts seconds down by the clock: while the app is behind another one the system holds the ticks back. The count
 * stops at `last`.
 */
export function useSecondsLeft(seconds: number, last = 0) {
  const [startedAt, setStartedAt] = useState(Date.now);
  const [left, setLeft] = useState(seconds);

  useEffect(() => {
    const ticks = setInterval(() => {
      const now = Math.max(last, seconds - Math.round((Date.now() - startedAt) / 1000));
      setLeft(now);
      if (now === last) clearInterval(ticks);
    }, 1000);
    return () => clearInterval(ticks);
  }, [startedAt, seconds, last]);

  const restart = () => {
    setStartedAt(Date.now());
    setLeft(seconds);
  };
  return { left, restart };
}
