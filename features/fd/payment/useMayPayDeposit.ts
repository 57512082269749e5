import { useRef, useState } from 'react';
import { askToPayAgain, type PayAgainQuestion } from '../../../shared/payOnce/mayPay';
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
  /** What the customer pays again. Where the amount changes, the same press comes by here twice. */
  const known = useRef(new Set<string>());
  const isFirst = kind === 'firstDeposit';

  async function mayPay(): Promise<boolean> {
    let isAsked = false;
    const isClear = await pendingDeposits.mayPay(
      (payment, is) =>
        payment.kind === kind && (isFirst || is === 'open' || (payment.chosen ?? payment.amount) === amount),
      async ({ item, state, name, isMade }, isOver) => {
        if (isMade && state && (isFirst || isOwn(item))) {
          leadOn(state, item);
          return false;
        }
        isAsked = true;
        const key = `${item.id} ${isMade}`;
        const isAgreed =
          known.current.has(key) || (await askToPayAgain({ name, since: item.since, isMade }, show, isOver));
        if (isAgreed) known.current.add(key);
        return isAgreed;
      },
    );
    if (!isClear) return false;
    const [transfer, other] = await Promise.all([findTransfer(), findElsewhere?.()]);
    // The backend may speak of a payment that the customer was just asked about.
    for (const earlier of [transfer, hasOpen || isAsked ? undefined : other]) {
      const key = JSON.stringify(earlier);
      if (!earlier || known.current.has(key)) continue;
      if (!(await askToPayAgain(earlier, show))) return false;
      known.current.add(key);
    }
    return true;
  }

  /** Nothing came of the second payment. */
  const takeBack = () => known.current.clear();

  return { question, mayPay, takeBack };
}
