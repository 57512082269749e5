import { useEffect, useState } from 'react';

const SECONDS = 40;

/** Lets a code be sent again once 40 seconds have been counted down to 1. */
export function useResendTimer() {
  const [startedAt, setStartedAt] = useState(Date.now);
  const [timer, setTimer] = useState(SECONDS);

  useEffect(() => {
    // By the clock: the system holds the ticks back while the app is in the background.
    const ticks = setInterval(() => {
      const left = Math.max(1, SECONDS - Math.round((Date.now() - startedAt) / 1000));
      setTimer(left);
      if (left === 1) clearInterval(ticks);
    }, 1000);
    return () => clearInterval(ticks);
  }, [startedAt]);

  const restart = () => {
    setStartedAt(Date.now());
    setTimer(SECONDS);
  };
  return { timer, enableOtpButton: timer === 1, restart };
}
