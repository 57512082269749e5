import { useState } from 'react';
import { mayPay, type PayAgainQuestion } from '../../../shared/payOnce/mayPay';
import { findTransfer } from '../transfer/transferRequests';
import type { OrderState } from './orders';
import {
  type DepositKind,
  type DepositPayment,
  type PaidElsewhere,
  pendingDeposits,
} from './pendingDeposits';

export interface Deposit {
  kind: DepositKind;
  /** Amount that the page shows, in rupees. */
  amount: number | null;
  /** Fetches a payment for this FD that was made on another phone. */
  findElsewhere?: () => Promise<PaidElsewhere | undefined>;
}

/**
 * Asks for confirmation before a payment for an FD that may already be paid. `hasOpen` is true if the customer has
 * started another payment on this phone, and its result isn't known yet. If an earlier payment has succeeded meanwhile,
 * calls `leadOn` to open its result instead of asking.
 */
export function useMayPayDeposit(
  { kind, amount, findElsewhere }: Deposit,
  hasOpen: boolean,
  isOwn: (payment: DepositPayment) => boolean,
  leadOn: (order: OrderState, payment: DepositPayment) => void,
) {
  const [question, show] = useState<PayAgainQuestion | null>(null);
  const isFirst = kind === 'firstDeposit';

  const payments: Pick<typeof pendingDeposits, 'mayPay' | 'has'> = {
    has: pendingDeposits.has,
    mayPay: (isSame, ask) =>
      pendingDeposits.mayPay(isSame, async (earlier, isOver) => {
        const { item, state, isMade } = earlier;
        if (!isMade || !state || !(isFirst || isOwn(item))) return ask(earlier, isOver);
        leadOn(state, item);
        return false;
      }),
  };

  async function fetchElsewhere() {
    // Doesn't call `findElsewhere` while a payment from this phone is pending. `findElsewhere` could return this
    // payment again, and the app couldn't notice that, because the result contains no order id.
    const found = await Promise.all([findTransfer(), hasOpen ? undefined : findElsewhere?.()]);
    return found
      .filter((payment) => payment !== undefined)
      .map((payment) => ({ ...payment, id: JSON.stringify(payment) }));
  }

  return {
    question,
    /**
     * Resolves to true if the payment may start. Pass the same map as `agreed` to each check, because the map stores
     * which earlier payments the customer has agreed to repeat.
     */
    mayPay: (agreed: Map<string, boolean>) =>
      mayPay(
        payments,
        (payment, is) =>
          payment.kind === kind &&
          (isFirst || is === 'open' || (payment.chosen ?? payment.amount) === amount),
        show,
        fetchElsewhere,
        agreed,
      ),
  };
}
