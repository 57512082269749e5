import { useEffect, useState } from 'react';
import { useStableCallback } from './forms/useStableCallback';

interface Options {
  /** With which the count is over. Before -1 the 0 stays for a second. */
  last?: number;
  /** Called once for each count; at once where nothing is left to count. */
  onEnd?: () => void;
}

/**
 * Counts seconds down by the clock: while the app is behind another one the system holds its ticks back. `seconds` is
 * read when a count begins, first and by `restart`.
 */
export function useCountdown(seconds: number, { last = 0, onEnd }: Options = {}) {
  const [end, setEnd] = useState(() => Date.now() + seconds * 1000);
  const [left, setLeft] = useState(Math.max(seconds, last));
  const tellEnd = useStableCallback(onEnd);

  useEffect(() => {
    let next: ReturnType<typeof setTimeout>;
    let [until, before] = [end, Number.POSITIVE_INFINITY];
    const tick = () => {
      // A clock that is put back makes nobody wait longer.
      const time = Math.min(until - Date.now(), before);
      [until, before] = [Date.now() + time, time];
      const now = Math.max(Math.ceil(time / 1000), last);
      setLeft(now);
      if (now === last) tellEnd();
      else next = setTimeout(tick, time - (now - 1) * 1000);
    };
    tick();
    return () => clearTimeout(next);
  }, [end, last, tellEnd]);

  const restart = () => {
    setEnd(Date.now() + seconds * 1000);
    setLeft(seconds);
  };
  return { left: Math.max(left, 0), isOver: left === last, restart };
}
