import { type Sent, sendOnce } from '../../../core/requests/sendOnce';
import type { Emi } from '../Emi';
import { isOngoing } from '../emiStatus';
import { type Foreclosure, forecloseEmi } from './foreclosure';

interface Closed {
  /** What it has cost, where the backend has answered. Else only `closedText` can be said. */
  foreclosure?: Foreclosure;
}

export const closedText = ({ metadata }: Emi): string =>
  `Your EMIs for ${metadata.merchantName} have been foreclosed`;

/**
 * Closes an EMI or a loan before its last instalment, once. `refetch`: of the list on which it stands. `onClosed`
 * comes wherever the customer is by then.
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
