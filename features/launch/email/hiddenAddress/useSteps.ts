import { useEffect, useState } from 'react';

/** Counts from 0 to `count` - 1 and begins again, one step each `ms`. */
export function useSteps(count: number, ms: number): number {
  const [step, setStep] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setStep((current) => (current + 1) % count), ms);
    return () => clearInterval(timer);
  }, [count, ms]);
  return step;
}
