import { isUnanswered } from '../../../core/errors/isUnanswered';
import { sumRupees } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../core/logging/showToast';
import type { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { sendOnce } from '../../../core/requests/sendOnce';
import { getMoney, shortMoney } from '../../../ui/money/getMoney';
import { balances } from '../../cardBill/balances';
import { billQueries } from '../../cardBill/billQueries';
import { pointsBalance, toHundredths } from './pointsBalance';
import { invalidatePoints, pointsQueries } from './summaries';

/** Converts an amount in rupees to reward points. Ten points are worth one rupee. */
export const pointsFor = (rupees: number): number => toHundredths(rupees * 10);

/** Converts an amount in rupees to a text with reward points: 250.5 → "2,505 points". */
export const pointsText = (rupees: number): string => `${shortMoney(pointsFor(rupees), true)} points`;

interface Spending {
  /**
   * Id of the purchase that the customer pays with points, or "the bill". Two payments with the same id can't run at
   * the same time.
   */
  id: string;
  request: APIService;
  /** Name of the request for the error report. The report is sent if the backend doesn't respond. */
  operation: string;
  /** Amount in rupees that the customer pays with reward points. */
  amount: number;
  /** Id of the family member whose reward points are used. Undefined for the customer's own points. */
  realId?: string;
  /**
   * Returns true if the backend has recorded that the points were spent. Called if the response to `request` is lost.
   */
  isSpent: () => Promise<boolean>;
  /** Called once when the points are spent. The page may already be closed then. */
  onSpent?: () => void;
  /**
   * True if the customer may pay with points again, for example for another part of the bill. False for a purchase,
   * which can be repaid only once.
   */
  isRepeatable?: boolean;
}

export type Spent =
  /**
   * `amount` is the paid amount in rupees. If the customer presses the button again during the payment, `spendPoints`
   * doesn't pay twice, and both calls return the first amount.
   */
  | { is: 'spent'; amount: number }
  | { is: 'refused'; error: unknown }
  /**
   * Either the backend hasn't confirmed the payment yet, or an earlier attempt has already spent the points. In both
   * cases, the customer has already seen a message.
   */
  | { is: 'unknown' };

/**
 * Pays with reward points. Repeated presses don't spend the points twice. Afterwards, the points and the bill are
 * refetched.
 */
export async function spendPoints(spending: Spending): Promise<Spent> {
  const { id, request, operation, amount, realId, isSpent, onSpent, isRepeatable } = spending;
  const textOf = (rupees: number) =>
    `You paid ${getMoney(rupees)} of the card bill with ${pointsText(rupees)}`;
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
  // An earlier press has started a payment with another amount. That payment has succeeded, but the customer wants to
  // pay this amount too, so the app starts a new payment.
  if (isRepeatable && paid !== amount) {
    showToast(textOf(paid));
    return spendPoints(spending);
  }
  showToast(
    `You have already paid ${getMoney(paid)} of the card bill with ${pointsText(paid)}. No points were used now.`,
  );
  return { is: 'unknown' };
}

/** Updates the displayed points and card balances without waiting for the refetch. */
function bookSpending(amount: number, realId?: string): void {
  const spend = <Owner extends { rewardPointsBalance: number }>(owner: Owner): Owner => ({
    ...owner,
    rewardPointsBalance: toHundredths(owner.rewardPointsBalance - pointsFor(amount)),
  });
  if (realId === undefined) {
    balances.updateData((known) => ({
      ...known,
      totalBalance: sumRupees([known.totalBalance, -amount]),
      availableBalance: sumRupees([known.availableBalance, amount]),
    }));
    pointsBalance.updateData(spend);
  } else
    pointsBalance.updateData((known) => ({
      ...known,
      relationshipRewardBalances: known.relationshipRewardBalances.map((member) =>
        member.realId === realId ? spend(member) : member,
      ),
    }));
}
