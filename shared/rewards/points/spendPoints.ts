import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { REWARD_SUMMARY_DATA } from '../../../core/records/REWARD_SUMMARY_DATA';
import type { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { balances } from '../../repayment/balances';
import { markBillPaid } from '../../repayment/payment/markBillPaid';
import { refreshBill } from '../../repayment/payment/refreshBill';
import { membersIn, movePoints, pointsBalance, toHundredths } from './pointsBalance';
import { markPointsOld } from './summaries';

/** Ten points pay one rupee. */
export const pointsFor = (rupees: number): number => toHundredths(rupees * 10);

interface Spending {
  request: APIService;
  /** Rupees of the card's bill that the points pay. */
  amount: number;
  /** Whose points, where they aren't the customer's own. */
  realId?: string;
}

export type Spent =
  | { is: 'spent' }
  | { is: 'refused'; error: unknown }
  /** No answer came, and the points are still there. */
  | { is: 'unspent' }
  /** Nobody knows yet. */
  | { is: 'unknown' };

/** Sends what spends points. Whatever came of it, balances and transactions are true afterwards. */
export async function spendPoints(spending: Spending): Promise<Spent> {
  const spent = await send(spending);
  // The customer may have gone on to the bill meanwhile.
  if (spent.is === 'spent') refreshBill();
  return spent;
}

async function send({ request, amount, realId }: Spending): Promise<Spent> {
  const before = pointsOf(realId);
  const hasHappened = async (): Promise<boolean | undefined> => {
    markBillPaid();
    await Promise.all([pointsBalance.readAgain(), balances.readAgain().catch(() => {})]);
    const after = pointsOf(realId);
    if (before === undefined || after === undefined) return undefined;
    if (after <= before - pointsFor(amount)) return true;
    // Something else may have moved them meanwhile.
    return after < before ? undefined : false;
  };

  const outcome = await makeChange(() => request.sendRequest(), hasHappened);
  if (outcome.is === 'made') {
    bookSpending(amount, realId);
    return { is: 'spent' };
  }
  markPointsOld();
  if (outcome.is === 'unknown')
    return { is: outcome.holds === undefined ? 'unknown' : outcome.holds ? 'spent' : 'unspent' };
  const { error } = outcome;
  // Points whose answer was lost before may have gone just now: that is why they can't be spent again.
  const isRepeat = !isSessionExpired(error) && (await hasHappened().catch(() => false));
  return isRepeat ? { is: 'spent' } : { is: 'refused', error };
}

const pointsOf = (realId?: string): number | undefined =>
  realId === undefined
    ? (REWARD_SUMMARY_DATA.balanceRewardPoints[0] ?? undefined)
    : membersIn(REWARD_SUMMARY_DATA.rewardSummary[0]).find((member) => member.realId === realId)
        ?.rewardPointsBalance;

/** What the company has said shows at once, wherever the figures stand; those that aren't known stay unknown. */
function bookSpending(amount: number, realId?: string): void {
  const { rewardSummary } = REWARD_SUMMARY_DATA;
  const { outstandingBalance, availableBalance } = GLOBAL_DATA;
  const points = pointsFor(amount);
  if (realId === undefined) {
    if (outstandingBalance[0] !== null) outstandingBalance[0] = toHundredths(outstandingBalance[0] - amount);
    if (availableBalance[0] !== null) availableBalance[0] = toHundredths(availableBalance[0] + amount);
    movePoints(-points);
  } else {
    const relationshipRewardBalances = membersIn(rewardSummary[0]).map((member) =>
      member.realId === realId
        ? { ...member, rewardPointsBalance: toHundredths(member.rewardPointsBalance - points) }
        : member,
    );
    rewardSummary[0] = { ...rewardSummary[0], relationshipRewardBalances };
  }
  markBillPaid();
  markPointsOld();
}
