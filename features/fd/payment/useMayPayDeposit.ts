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
  /** Rupees, as the page shows them. */
  amount: number | null;
  /** A payment for the same of which only the backend knows. */
  findElsewhere?: () => Promise<PaidElsewhere | undefined>;
}

/**
 * Asks before a deposit is paid that may be paid already. `hasOpen`: this phone knows of payments that are under way.
 * `leadOn`: what was ordered on this page leads to its result, and an application has only one deposit.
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
    // The backend names no order, so that it may speak of a payment that this phone knows.
    const found = await Promise.all([findTransfer(), hasOpen ? undefined : findElsewhere?.()]);
    return found
      .filter((payment) => payment !== undefined)
      .map((payment) => ({ ...payment, id: JSON.stringify(payment) }));
  }

  return {
    question,
    /** `agreed`: what the customer pays again by this press, which checks twice if the amount changes. */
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
