import { useEffect, useState } from 'react';
import { useStableCallback } from './forms/useStableCallback';

interface Options {
  /** Number at which the countdown ends, by default 0. With -1, the 0 stays visible for one second. */
  last?: number;
  /** Called once when the countdown ends, or immediately if `seconds` is 0. */
  onEnd?: () => void;
}

/**
 * Counts down seconds. Uses the phone's clock instead of counting timer calls, because timers are delayed while another
 * app is open. If `seconds` changes, the countdown only uses the new value after a call of `restart`.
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
