import { useRef, useState } from 'react';

export const PIN_LENGTH = 4;

/** State of the PIN that the customer enters. `onComplete` is called as soon as the last digit is entered. */
export function usePin(onComplete: (pin: string) => void) {
  // The state `pin` is outdated if two keys are pressed before the next render, so the ref contains the current digits.
  const newest = useRef('');
  const [pin, setPin] = useState('');

  const change = (next: string) => {
    newest.current = next;
    setPin(next);
    if (next.length === PIN_LENGTH) onComplete(next);
  };
  return {
    pin,
    /**
     * Adds a digit to the PIN. After a failed login, the PIN is still complete, and the next digit starts a new PIN.
     */
    addDigit: (digit: string) => change(newest.current.length < PIN_LENGTH ? newest.current + digit : digit),
    removeDigit: () => change(newest.current.slice(0, -1)),
    clear: () => change(''),
  };
}
