import { useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { askForexSaving, type Exchange, type ForexSaving } from './exchange';

const FAILED = 'Error in calculating Forex Data. Please try again later.';

interface Asked {
  question: string;
  saving?: ForexSaving;
}

/**
 * Returns `calculate`, which loads the foreign exchange fees that the customer saves on an amount. The result is
 * cleared when the amount or a currency changes.
 */
export function useForexSaving(exchange: Partial<Exchange>) {
  const question = JSON.stringify(exchange);
  const [asked, setAsked] = useState<Asked>();
  const current = asked?.question === question ? asked : undefined;

  const calculate = async (given: Exchange) => {
    setAsked({ question });
    const end = (ended?: Asked) => setAsked((newest) => (newest?.question === question ? ended : newest));
    try {
      end({ question, saving: await askForexSaving(given) });
    } catch (error) {
      end();
      showErrorToast(error, {}, FAILED, 'long');
    }
  };
  return {
    saving: current?.saving ?? null,
    isLoading: current !== undefined && !current.saving,
    calculate,
    close: () => setAsked(undefined),
  };
}
