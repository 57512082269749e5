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
  /** A payment for the same of which only the company knows. */
  findElsewhere?: () => Promise<PaidElsewhere | undefined>;
}

/**
 * Asks before a deposit is paid that may be paid already. `open`: the payments that this phone knows to be under way.
 * `leadOn`: an application has only one deposit, and goes on once that is made.
 */
export function useMayPayDeposit(
  { kind, amount, findElsewhere }: Deposit,
  open: readonly DepositPayment[],
  leadOn: (order: OrderState, payment: DepositPayment) => void,
) {
  const [question, show] = useState<PayAgainQuestion | null>(null);
  /** "Pay again" holds while the page stands: a payment that only the company knows has no item to note it in. */
  const paysAgain = useRef(false);
  const isFirst = kind === 'firstDeposit';

  async function ask(earlier: PaidElsewhere, isOver?: Promise<void>): Promise<boolean | undefined> {
    const answer = await askToPayAgain(earlier, show, isOver);
    if (answer) paysAgain.current = true;
    return answer;
  }

  async function mayPay(): Promise<boolean> {
    const isClear = await pendingDeposits.mayPay(
      (payment, is) => payment.kind === kind && (isFirst || is === 'open' || payment.amount === amount),
      async ({ item, state, name, isMade }, isOver) => {
        if (isFirst && isMade && state) return void leadOn(state, item);
        return ask({ name, since: item.since, isMade }, isOver);
      },
    );
    if (!isClear) return false;
    // What the company calls open or paid is the payment that the customer was asked about.
    if (paysAgain.current || open.some(({ paidAgainAt }) => paidAgainAt)) return true;
    const [transfer, other] = await Promise.all([findTransfer(), findElsewhere?.()]);
    const elsewhere = transfer ?? other;
    return !elsewhere || (await ask(elsewhere)) === true;
  }

  return { question, mayPay };
}
