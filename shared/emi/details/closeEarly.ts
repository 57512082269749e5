import { readAtPress } from '../../../core/requests/readAtPress';
import { type Sent, sendOnce } from '../../../core/requests/sendOnce';
import { getMoney } from '../../../ui/money/getMoney';
import type { Emi } from '../Emi';
import { isOngoing } from '../emiStatus';
import { type Foreclosure, forecloseEmi } from './foreclosure';

/**
 * Fetches the costs of a foreclosure again when the customer confirms it, because an EMI may have been billed since the
 * page loaded them. Returns undefined if the foreclosure amount is the same as in `shown`, or couldn't be loaded.
 */
export async function fetchNewQuote(emi: Emi, shown: Foreclosure): Promise<Foreclosure | undefined> {
  // Ignores an expired session here, because the request for the foreclosure then fails with the same error.
  const quote = await readAtPress(forecloseEmi(emi, true)).catch(() => undefined);
  return quote?.foreclosureAmount === shown.foreclosureAmount ? undefined : quote;
}

export const newQuoteText = ({ foreclosureAmount }: Foreclosure): string =>
  `The foreclosure amount is now ${getMoney(foreclosureAmount)}. Please check it before you confirm.`;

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
