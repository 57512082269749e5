/*
 * Runs a countdown as a chain of one-second timeouts, each started by the render that the previous
 * one caused.
 */
import { useEffect, useRef, useState } from 'react';
import { THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface EmailTimerProps {
  duration: number;
  onTimeEnd?: () => void;
}

/** Counts the seconds down to 0, shows the 0 for a second too, and then tells. */
export function EmailTimer({ duration, onTimeEnd }: EmailTimerProps) {
  const [seconds, setSeconds] = useState(duration);
  // Holds the latest callback, so that a new function from the parent doesn't restart the running
  // second.
  const newest = useRef(onTimeEnd);
  useEffect(() => {
    newest.current = onTimeEnd;
  });

  useEffect(() => {
    // At 0 the state no longer changes, so the chain ends: a duration of 30 calls back once, after
    // 31 seconds.
    const timer = setTimeout(() => (seconds > 0 ? setSeconds(seconds - 1) : newest.current?.()), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  return <VynText color={THEME.text_processing}>{`Resend link in ${seconds} seconds... `}</VynText>;
}
