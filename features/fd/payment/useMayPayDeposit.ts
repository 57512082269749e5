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
  /** Amount that the payment page shows, in rupees. */
  amount: number | null;
  /** Fetches a payment for this FD that was made on another phone. */
  findElsewhere?: () => Promise<PaidElsewhere | undefined>;
}

/**
 * Asks for confirmation before a payment if the customer may already have paid for the FD. If an earlier payment has
 * succeeded in the meantime, `leadOn` opens its result instead.
 *
 * `hasOpen` is true while the result of another payment from this phone is unknown.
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
    // `findElsewhere` returns payments without their order ids. Doesn't call it while a payment from this phone is
    // pending, because that payment could be found twice.
    const found = await Promise.all([findTransfer(), hasOpen ? undefined : findElsewhere?.()]);
    return found
      .filter((payment) => payment !== undefined)
      .map((payment) => ({ ...payment, id: JSON.stringify(payment) }));
  }

  return {
    question,
    /**
     * Resolves to true if the payment may start. Pass the same `agreed` map to each check of a payment, so that the
     * customer isn't asked twice.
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
