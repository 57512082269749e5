import { useRef, useState } from 'react';

export const PIN_LENGTH = 4;

/** The digits as they are typed. The last one hands the PIN over at once. */
export function usePin(onComplete: (pin: string) => void) {
  // Two quick presses can come before the next drawing.
  const newest = useRef('');
  const [pin, setPin] = useState('');

  const change = (next: string) => {
    newest.current = next;
    setPin(next);
    if (next.length === PIN_LENGTH) onComplete(next);
  };
  return {
    pin,
    /** A digit behind a whole PIN, which was kept after a failure, begins a new one. */
    addDigit: (digit: string) => change(newest.current.length < PIN_LENGTH ? newest.current + digit : digit),
    removeDigit: () => change(newest.current.slice(0, -1)),
    clear: () => change(''),
  };
}
