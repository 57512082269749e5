import { useEffect, useState } from 'react';
import { toast } from '../../../platform/toast';
import { checkAmount } from './checkAmount';

const DEBOUNCE_MS = 1000;

export const showInvalidAmount = () => toast.show('Not a valid amount! Please enter valid amount!', 'long');

/** Returns the amount in a text, or undefined if the text isn't valid. Shows a toast if the text isn't a number. */
function amountIn(typed: string): string | undefined {
  const { amount, isNoAmount } = checkAmount(typed);
  if (isNoAmount) showInvalidAmount();
  return amount;
}

/**
 * Debounces the amount in a text field. `amount` is undefined while the customer is typing. Call `settle` to get the
 * amount immediately.
 */
export function useTypedAmount(start: string) {
  const [typed, setTyped] = useState(start);
  const [settled, setSettled] = useState(start);

  useEffect(() => {
    if (typed === settled) return;
    const pause = setTimeout(() => {
      setSettled(typed);
      amountIn(typed);
    }, DEBOUNCE_MS);
    return () => clearTimeout(pause);
  }, [typed, settled]);

  const settle = () => {
    setSettled(typed);
    return amountIn(typed);
  };
  const { amount, error } = typed === settled ? checkAmount(typed) : {};
  return { typed, setTyped, settle, amount, error };
}
