import { showErrorToast } from '../../../core/errors/showErrorToast';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { usePoints } from '../../rewards/points/pointsBalance';
import { redeemTransaction, redemptionRefusals } from '../../rewards/points/redeemTransaction';
import { pointsFor, type Spent } from '../../rewards/points/spendPoints';
import type { CardTransaction } from '../CardTransaction';
import { isReversed } from '../isReversed';

/** What points can repay: a purchase with an id and an amount. */
export interface Repayable {
  transactionId: string;
  amount: number;
}

export function repayableOf(transaction: CardTransaction): Repayable | undefined {
  const { transactionId, amount } = transaction;
  return !isReversed(transaction) && transactionId && amount && amount > 0
    ? { transactionId, amount }
    : undefined;
}

/** How many points are missing to repay a purchase; undefined for none, and while the balance isn't known. */
export function useMissingPoints(purchase: Repayable | undefined): number | undefined {
  const points = usePoints();
  return purchase && points !== null ? Math.max(0, pointsFor(purchase.amount) - points) : undefined;
}

const refusals = { ...redemptionRefusals, 400: 'Request Declined. Your card outstanding is low' };

interface PointsRepayment {
  /** The purchase that is being repaid; one at a time. */
  running?: string;
  /** Says why, where the backend refuses. Undefined: another one is under way. */
  repay: (purchase: Repayable) => Promise<Spent | undefined>;
}

/** Purchases that are repaid with points, from whichever page. */
export const usePointsRepayment = createSessionStore<PointsRepayment>((set, get) => ({
  async repay({ transactionId, amount }) {
    if (get().running) return undefined;
    set({ running: transactionId });
    const spent = await redeemTransaction(transactionId, amount, 'getRedeemTransaction in TransactionView');
    set({ running: undefined });
    if (spent.is === 'refused') showErrorToast(spent.error, refusals, 'Please try after sometime', 'long');
    return spent;
  },
}));
