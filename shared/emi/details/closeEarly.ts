import { type Sent, sendOnce } from '../../../core/requests/sendOnce';
import type { Emi } from '../Emi';
import { isOngoing } from '../emiStatus';
import { type Foreclosure, forecloseEmi } from './foreclosure';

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
