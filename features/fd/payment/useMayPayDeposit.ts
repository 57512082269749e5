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
  /** Amount on the page, in rupees. */
  amount: number | null;
  /** Finds a payment for this FD that the backend knows but this phone doesn't, for example from another phone. */
  findElsewhere?: () => Promise<PaidElsewhere | undefined>;
}

/**
 * Asks the customer before they pay for an FD that may already be paid. `hasOpen` is true if this phone knows of
 * pending payments. `leadOn` opens the result of a successful payment instead of asking, if the payment started on this
 * page or was for a first FD.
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
    // Skips `findElsewhere` if this phone knows of a pending payment, because the backend returns no order id and could
    // mean that payment.
    const found = await Promise.all([findTransfer(), hasOpen ? undefined : findElsewhere?.()]);
    return found
      .filter((payment) => payment !== undefined)
      .map((payment) => ({ ...payment, id: JSON.stringify(payment) }));
  }

  return {
    question,
    /**
     * `agreed` contains the payments that the customer has agreed to repeat, so that a second check after a changed
     * amount doesn't ask again.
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
