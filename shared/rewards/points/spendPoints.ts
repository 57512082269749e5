import { isUnanswered } from '../../../core/errors/isUnanswered';
import { sumRupees } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../core/logging/showToast';
import type { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { sendOnce } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { getMoney } from '../../../ui/money/getMoney';
import { billQueries } from '../../cardBill/billQueries';
import { pointsBalance, toHundredths } from './pointsBalance';
import { invalidatePoints, pointsQueries } from './summaries';

/** Returns the number of points for an amount. Ten points are worth one rupee. */
export const pointsFor = (rupees: number): number => toHundredths(rupees * 10);

/** Formats the points for an amount in rupees: 250.5 → "2,505 points". */
export function pointsText(rupees: number): string {
  const points = pointsFor(rupees);
  return `${getMoney(points, Number.isInteger(points), true)} points`;
}

interface Spending {
  /** Identifies what the points pay for: a purchase or the bill. Only one payment per id can run at a time. */
  id: string;
  request: APIService;
  /** Names the request in the crash report that is sent if the backend doesn't respond. */
  operation: string;
  /** Amount of the card's bill that is paid with points, in rupees. */
  amount: number;
  /** Id of the add-on member whose points are used. Undefined for the customer's own points. */
  realId?: string;
  /** Returns true if the backend has recorded that the points were spent. */
  isSpent: () => Promise<boolean>;
  /** Called once when the points are spent, which may be after the page was closed. */
  onSpent?: () => void;
  /** True if the customer can pay with points again, for example for another part of the bill. */
  isRepeatable?: boolean;
}

export type Spent =
  /** `amount` is the paid amount in rupees. It may be the amount of an earlier press. */
  | { is: 'spent'; amount: number }
  | { is: 'refused'; error: unknown }
  /** The result isn't known yet, or an earlier press has already spent the points. The customer has seen a message. */
  | { is: 'unknown' };

/** Spends points once. Afterwards, the points are refetched, and the bill as well if the points were spent. */
export async function spendPoints(spending: Spending): Promise<Spent> {
  const { id, request, operation, amount, realId, isSpent, onSpent, isRepeatable } = spending;
  const textOf = (rupees: number) => `You paid ${getMoney(rupees)} of your bill with ${pointsText(rupees)}`;
  const sent = await sendOnce({
    id: `points for ${id}`,
    isRepeatable,
    async send() {
      try {
        await request.sendRequest();
      } catch (error) {
        if (isUnanswered(error)) sendErrorToFirebase(`Error in ${operation} ${error}`);
        throw error;
      }
      bookSpending(amount, realId);
      return { amount };
    },
    find: async () => ((await isSpent()) ? { amount } : undefined),
    onEnd(made) {
      if (!made) return invalidatePoints();
      onSpent?.();
      refetchQueries([...pointsQueries(), ...billQueries]);
    },
    texts: {
      made: textOf(amount),
      notMade: `We couldn’t pay with your ${pointsText(amount)}. No points were used.`,
    },
  });
  if (sent.is !== 'made') return sent;
  const { amount: paid } = sent.made;
  if (!sent.isEarlier) return { is: 'spent', amount: paid };
  // A different amount is a new payment, not a repeated press.
  if (isRepeatable && paid !== amount) {
    showToast(textOf(paid));
    return spendPoints(spending);
  }
  showToast(
    `You have already paid ${getMoney(paid)} of your bill with ${pointsText(paid)}. No points were used now.`,
  );
  return { is: 'unknown' };
}

/** Updates the displayed balances immediately, without a refetch. Unknown balances stay unknown. */
function bookSpending(amount: number, realId?: string): void {
  const { outstandingBalance, availableBalance } = GLOBAL_DATA;
  const spend = <Owner extends { rewardPointsBalance: number }>(owner: Owner): Owner => ({
    ...owner,
    rewardPointsBalance: toHundredths(owner.rewardPointsBalance - pointsFor(amount)),
  });
  if (realId === undefined) {
    if (outstandingBalance[0] !== null) outstandingBalance[0] = sumRupees([outstandingBalance[0], -amount]);
    if (availableBalance[0] !== null) availableBalance[0] = sumRupees([availableBalance[0], amount]);
    pointsBalance.updateData(spend);
  } else
    pointsBalance.updateData((known) => ({
      ...known,
      relationshipRewardBalances: known.relationshipRewardBalances.map((member) =>
        member.realId === realId ? spend(member) : member,
      ),
    }));
}
