import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useDebouncedCallback } from '../../../core/helpers/useDebouncedCallback';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { getAmount, type RentQuote } from './rentQuote';

interface Answer {
  amount: string;
  /** Fee, tax and total amount of the payment. Undefined if they couldn't be loaded. */
  quote?: RentQuote;
}

const DEBOUNCE_MS = 1000;

/**
 * Fetches the fee for the typed amount. `quote` is null until the fee for the current amount is loaded. Pass null as
 * `amount` to fetch nothing.
 */
export function useRentQuote(id: string, amount: string | null) {
  const [answer, setAnswer] = useState<Answer | null>(null);
  const newest = useRef(amount);
  const isFirst = useRef(true);

  async function ask(): Promise<void> {
    if (amount === null) return;
    setAnswer(null);
    const said = await getAmount(id, amount).then(
      (quote) => ({ amount, quote }),
      (error) => {
        if (isSessionExpired(error)) return null;
        sendErrorToFirebase(`Error in getAmount in RentAmountConfirmation ${error}`);
        return { amount };
      },
    );
    if (newest.current === amount) setAnswer(said);
  }

  const { wait, cancel } = useDebouncedCallback(DEBOUNCE_MS, ask);
  useEffect(() => {
    newest.current = amount;
    if (amount === null) cancel();
    else if (isFirst.current) ask();
    else wait();
    isFirst.current = false;
  }, [amount]);
  useOnForeground(ask);

  const current = answer?.amount === amount ? answer : null;
  return { quote: current?.quote ?? null, hasFailed: current !== null && !current.quote, askAgain: ask };
}
