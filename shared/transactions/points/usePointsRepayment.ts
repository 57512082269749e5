import { showErrorToast } from '../../../core/errors/showErrorToast';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { usePoints } from '../../rewards/points/pointsBalance';
import { redeemTransaction, redemptionRefusals } from '../../rewards/points/redeemTransaction';
import { pointsFor, type Spent } from '../../rewards/points/spendPoints';
import type { CardTransaction } from '../CardTransaction';
import { isReversed } from '../isReversed';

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

/**
 * Returns how many more points the customer needs to repay a purchase. Undefined if `purchase` is undefined or the
 * points balance isn't loaded.
 */
export function useMissingPoints(purchase: Repayable | undefined): number | undefined {
  const points = usePoints();
  return purchase && points !== null ? Math.max(0, pointsFor(purchase.amount) - points) : undefined;
}

const refusals = { ...redemptionRefusals, 400: 'Request Declined. Your card outstanding is low' };

interface PointsRepayment {
  /** Id of the transaction that is being repaid. Undefined if no repayment is running. */
  running?: string;
  /**
   * Repays a purchase with reward points. Shows an error if the backend refuses. Returns undefined if another repayment
   * is already running.
   */
  repay: (purchase: Repayable) => Promise<Spent | undefined>;
}

/** Repays purchases with reward points. All pages share this store, so that only one repayment can run at a time. */
export const usePointsRepayment = createSessionStore<PointsRepayment>((set, get) => ({
  async repay({ transactionId, amount }) {
    if (get().running) return undefined;
    set({ running: transactionId });
    const spent = await redeemTransaction(transactionId, amount, 'getRedeemTransaction in TransactionView');
    set({ running: undefined });
    if (spent.is === 'refused') showErrorToast(spent.error, refusals, 'Please try after some time', 'long');
    return spent;
  },
}));
