import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { INVALID_AMOUNT } from './checkAmount';
import { type Conversion, convert, type Exchange } from './exchange';

const NO_RATES = 'The conversion rates are taking longer to fetch, please retry after some time.';

interface Ended {
  question: string;
  conversion?: Conversion;
  error?: string;
}

/**
 * Converts an amount whenever the amount or a currency changes. `conversion` is undefined until the backend has
 * converted the current amount.
 */
export function useConversion({ amount, from, to }: Partial<Exchange>) {
  const [ended, setEnded] = useState<Ended>();
  const [tries, setTries] = useState(1);
  const question = `${amount} ${from} ${to} ${tries}`;

  useEffect(() => {
    if (!amount || !from || !to) return;
    let isAsked = true;
    const end = (outcome: Omit<Ended, 'question'>) => isAsked && setEnded({ question, ...outcome });
    convert({ amount, from, to }).then(
      (conversion) => end({ conversion }),
      (error) => {
        if (!isSessionExpired(error)) end({ error: httpStatusOf(error) === 400 ? INVALID_AMOUNT : NO_RATES });
      },
    );
    return () => {
      isAsked = false;
    };
  }, [amount, from, to, question]);

  const { conversion, error }: Partial<Ended> = ended?.question === question ? ended : {};
  /** Retries the conversion. Undefined if the backend has refused the amount, because a retry can't succeed then. */
  const retry = error === NO_RATES ? () => setTries(tries + 1) : undefined;
  return { conversion, error, retry };
}
