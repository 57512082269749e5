import { useEffect, useState } from 'react';

interface Countdown {
  left: number;
  isCounting: boolean;
  resends: number;
}

/** Counts `seconds` down, shows 0 for a whole second and ends; a resend starts it once more. */
export function useResendCountdown(seconds: number) {
  const [countdown, setCountdown] = useState<Countdown>({ left: seconds, isCounting: true, resends: 0 });
  const { isCounting } = countdown;

  useEffect(() => {
    if (!isCounting) return;
    const ticks = setInterval(
      () =>
        setCountdown((now) =>
          now.left > 0 ? { ...now, left: now.left - 1 } : { ...now, isCounting: false },
        ),
      1000,
    );
    return () => clearInterval(ticks);
  }, [isCounting]);

  const restart = () =>
    setCountdown(({ resends }) => ({ left: seconds, isCounting: true, resends: resends + 1 }));
  return { ...countdown, restart };
}
