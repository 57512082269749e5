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

/** Ten points pay one rupee. */
export const pointsFor = (rupees: number): number => toHundredths(rupees * 10);

/** "2,505 points", which pay so many rupees. */
export function pointsText(rupees: number): string {
  const points = pointsFor(rupees);
  return `${getMoney(points, Number.isInteger(points), true)} points`;
}

interface Spending {
  /** What the points pay, which nobody pays twice at a time: a purchase, or the bill. */
  id: string;
  request: APIService;
  /** Names the request in the crash report that is sent if the backend doesn't respond. */
  operation: string;
  /** Rupees of the card's bill that the points pay. */
  amount: number;
  /** Whose points, where they aren't the customer's own. */
  realId?: string;
  /** Whether the backend's records say that the points have gone for this. */
  isSpent: () => Promise<boolean>;
  /** Comes once, perhaps long after the page was left. */
  onSpent?: () => void;
  /** More points can follow those that were spent on it. */
  isRepeatable?: boolean;
}

export type Spent =
  /** `amount`: what they have paid, which an earlier press may have chosen. */
  | { is: 'spent'; amount: number }
  | { is: 'refused'; error: unknown }
  /** Nobody knows yet, or an earlier press has spent them. The customer has read it. */
  | { is: 'unknown' };

/** Sends what spends points, once. Whatever came of it, balances and transactions are true afterwards. */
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
      notMade: `Your ${pointsText(amount)} have not been used`,
    },
  });
  if (sent.is !== 'made') return sent;
  const { amount: paid } = sent.made;
  if (!sent.isEarlier) return { is: 'spent', amount: paid };
  // Another sum isn't that press once more.
  if (isRepeatable && paid !== amount) {
    showToast(textOf(paid));
    return spendPoints(spending);
  }
  showToast(`${textOf(paid)} earlier. No points were used this time.`);
  return { is: 'unknown' };
}

/** What the backend has said shows at once, wherever the figures stand; those that aren't known stay unknown. */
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
