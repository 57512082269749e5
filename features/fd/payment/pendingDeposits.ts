import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import {
  createPending,
  type Earlier,
  type Pending,
  UNPAID_ENDS_AFTER,
} from '../../../core/requests/createPending';
import { renew } from '../../../core/requests/renew';
import { analytics } from '../../../platform/analytics';
import { getMetalStatus } from '../../../shared/fd/depositFigures';
import { deposits } from '../../../shared/fd/deposits';
import { balances } from '../../../shared/repayment/balances';
import { getMoney } from '../../../ui/money/getMoney';
import { type OrderState, readOrder } from './orders';
import { outcomeOf } from './outcomes';

/** The applicant's first deposit, or more money for that of a card holder. */
export type DepositKind = 'firstDeposit' | 'topUp';

export interface DepositPayment extends Pending {
  kind: DepositKind;
  /** Rupees. */
  amount?: number;
  /** The company sees it coming from the customer's bank. Such a one isn't kept: the next question finds it again. */
  isTransfer?: boolean;
}

export type EarlierPayment = Earlier<DepositPayment, OrderState>;

export const logOrder = ({ status }: OrderState, kind: DepositKind) =>
  analytics.event('Data_FdPaymentStatus', { status, ...(kind === 'topUp' && { flow: 'fd_topup' }) });

/** What has come in shows wherever deposits and limit are looked at next. */
export const renewDeposits = () => renew([deposits, balances]);

/** For who is elsewhere: "Your deposit of ₹ 10,000: paid". Undefined where nobody waits to hear it. */
export function endInWords({ status }: OrderState, { amount }: DepositPayment): string | undefined {
  const { word } = outcomeOf(status);
  return word && `Your deposit of ${getMoney(amount, true)}: ${word}`;
}

/** Orders for a deposit of which the company hasn't said yet how they end. */
export const pendingDeposits = createPending<DepositPayment, OrderState>({
  ask: ({ id }) => readOrder(id),
  judge({ status }, _, age) {
    if (status === 'SUCCESS' || status === 'REFUNDED') return 'made';
    if (status === 'FAILED' || status === 'ABORTED') return 'not made';
    if (status !== 'CREATED') return undefined;
    return age > UNPAID_ENDS_AFTER ? 'not made' : 'idle';
  },
  end(order, payment) {
    const { kind, amount } = payment;
    const text = endInWords(order, payment);
    if (text) logOrder(order, kind);
    if (order.status === 'SUCCESS' && kind === 'firstDeposit')
      logAppsFlyerEvent(getMetalStatus({ amount, forAmt: true }) ? 'FD_PAY_ABOVE_50K' : 'FD_PAY_BELOW_50K');
    renewDeposits();
    return text;
  },
  keptAs: 'pendingDeposits',
});

/** What the company says of an order, once that is clear or the page has waited long enough. */
export async function lastWordOn(txnId: string, isInFront: () => boolean): Promise<OrderState> {
  const order = await pendingDeposits.follow(txnId, isInFront);
  if (order) return order;
  // Its end has been told, or there was no answer.
  return readOrder(txnId).catch((error) => {
    if (isSessionExpired(error)) throw error;
    return { status: 'UNKNOWN', txnId };
  });
}
