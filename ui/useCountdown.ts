import { useEffect, useState } from 'react';
import { useStableCallback } from './forms/useStableCallback';

interface Options {
  /** Number at which the countdown ends. If it is -1, the 0 is visible for one second. */
  last?: number;
  /** Called once at the end of each countdown, or immediately if there is nothing to count. */
  onEnd?: () => void;
}

/**
 * Counts down seconds by the phone's clock, because the system delays timers while another app is open. Changes of
 * `seconds` only have an effect after a call of `restart`.
 */
export function useCountdown(seconds: number, { last = 0, onEnd }: Options = {}) {
  const [end, setEnd] = useState(() => Date.now() + seconds * 1000);
  const [left, setLeft] = useState(Math.max(seconds, last));
  const tellEnd = useStableCallback(onEnd);

  useEffect(() => {
    let next: ReturnType<typeof setTimeout>;
    let [until, before] = [end, Number.POSITIVE_INFINITY];
    const tick = () => {
      // The remaining time never grows, even if the phone's clock is set back.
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
