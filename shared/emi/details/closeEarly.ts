import { readAtPress } from '../../../core/requests/readAtPress';
import { type Sent, sendOnce } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { getMoney } from '../../../ui/money/getMoney';
import type { Emi } from '../Emi';
import { isOngoing } from '../emiStatus';
import { type Foreclosure, forecloseEmi } from './foreclosure';

/**
 * Fetches the costs of a foreclosure again when the customer confirms it, because an EMI may have been billed since the
 * page loaded `quote`. If the amount has changed, returns a function that shows the new quote, which the customer must
 * confirm too. Returns undefined if the amount is the same or couldn't be loaded.
 */
export async function checkQuote(
  emi: Emi,
  quote: Foreclosure | null | undefined,
  setQuote: (quote: Foreclosure) => void,
): Promise<(() => void) | undefined> {
  if (!quote) return undefined;
  // Ignores an expired session here, because the request for the foreclosure then fails with the same error.
  const newQuote = await readAtPress(forecloseEmi(emi, true)).catch(() => undefined);
  if (!newQuote || newQuote.foreclosureAmount === quote.foreclosureAmount) return undefined;
  return () => {
    setQuote(newQuote);
    const amount = getMoney(newQuote.foreclosureAmount);
    toast.show(`The foreclosure amount is now ${amount}. Please check it before you confirm.`, 'long');
  };
}

interface Closed {
  /**
   * Costs of the foreclosure. Undefined if the response was lost. The page then shows `closedText` instead of the
   * costs.
   */
  foreclosure?: Foreclosure;
}

export const closedText = ({ metadata }: Emi): string =>
  `Your EMIs for ${metadata.merchantName} have been foreclosed (closed early)`;

/**
 * Forecloses an EMI or a loan. Calling this function again doesn't foreclose it twice. `refetch` must return the list
 * that contains the EMI. `onClosed` is also called if the customer has left the page.
 */
export const closeEarly = (
  emi: Emi,
  refetch: () => Promise<readonly Emi[]>,
  onClosed: () => void,
): Promise<Sent<Closed>> =>
  sendOnce<Closed>({
    id: `closing ${emi.loanReferenceNumStr}`,
    send: async () => ({ foreclosure: await forecloseEmi(emi, false) }),
    async find() {
      const all = await refetch();
      const now = all.find(({ loanReferenceNumStr }) => loanReferenceNumStr === emi.loanReferenceNumStr);
      return now?.status && !isOngoing(now.status) ? {} : undefined;
    },
    onEnd: (closed) => closed && onClosed(),
    texts: {
      made: closedText(emi),
      notMade: `We couldn’t foreclose your EMIs for ${emi.metadata.merchantName}. Please try again.`,
    },
  });
