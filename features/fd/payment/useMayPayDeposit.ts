import { useState } from 'react';
import { type EarlierPayment, mayPay, type PayAgainQuestion } from '../../../shared/payOnce/mayPay';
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

/** Replaces the missing order id of the payment that `findElsewhere` returns. */
const ELSEWHERE = 'elsewhere';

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

  const mayPayAgain: typeof pendingDeposits.mayPay = (isSame, ask) =>
    pendingDeposits.mayPay(isSame, async (earlier, isOver) => {
      const { item, state, isMade } = earlier;
      if (!isMade || !state || !(isFirst || isOwn(item))) return ask(earlier, isOver);
      leadOn(state, item);
      return false;
    });

  async function fetchElsewhere(): Promise<EarlierPayment[]> {
    // `findElsewhere` returns payments without their order ids. Doesn't call it while a payment from this phone is
    // pending, because that payment could be found twice.
    const [transfer, other] = await Promise.all([findTransfer(), hasOpen ? undefined : findElsewhere?.()]);
    const found = transfer ? [{ ...transfer, id: 'transfer' }] : [];
    // An applicant pays for only one FD, so `other` may be the bank transfer itself.
    if (other && !(isFirst && transfer)) found.push({ ...other, id: ELSEWHERE });
    return found;
  }

  return {
    question,
    /**
     * Resolves to true if the payment may start. Pass the same `agreed` map to each check of a payment, so that the
     * customer isn't asked twice.
     */
    mayPay: (agreed: Map<string, boolean>) =>
      mayPay(
        {
          mayPay: mayPayAgain,
          // A payment from this phone can become pending after the customer has closed the checkout. `findElsewhere` then
          // returns the payment that the customer has just agreed to repeat.
          has: (id) => id === ELSEWHERE && [...agreed.keys()].some(pendingDeposits.has),
        },
        (payment, is) =>
          payment.kind === kind &&
          (isFirst || is === 'open' || (payment.chosen ?? payment.amount) === amount),
        show,
        fetchElsewhere,
        agreed,
      ),
  };
}
