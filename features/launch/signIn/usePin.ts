import { useRef, useState } from 'react';

export const PIN_LENGTH = 4;

/** Holds the digits of the PIN. `onComplete` is called as soon as the last digit is entered. */
export function usePin(onComplete: (pin: string) => void) {
  // The ref has the current digits even if two keys are pressed before the next render.
  const newest = useRef('');
  const [pin, setPin] = useState('');

  const change = (next: string) => {
    newest.current = next;
    setPin(next);
    if (next.length === PIN_LENGTH) onComplete(next);
  };
  return {
    pin,
    /** Adds a digit. If a failed sign-in has kept the complete PIN, the digit starts a new PIN. */
    addDigit: (digit: string) => change(newest.current.length < PIN_LENGTH ? newest.current + digit : digit),
    removeDigit: () => change(newest.current.slice(0, -1)),
    clear: () => change(''),
  };
}
