import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { createStatusPoller, UNPAID_ENDS_AFTER } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { analytics } from '../../../platform/analytics';
import { balances } from '../../../shared/cardBill/balances';
import { getMetalStatus } from '../../../shared/fd/depositFigures';
import { deposits } from '../../../shared/fd/deposits';
import type { EarlierPayment } from '../../../shared/payOnce/mayPay';
import { shortMoney } from '../../../ui/money/getMoney';
import { type OrderState, readOrder } from './orders';
import { outcomeOf } from './outcomes';
import { isInCheckout } from './passCheckout';

/** "firstDeposit": the FD of an applicant. "topUp": a card holder adds money to increase the credit limit. */
export type DepositKind = 'firstDeposit' | 'topUp';

export interface DepositPayment extends Pending {
  kind: DepositKind;
  /** Amount that the customer has to pay for the FD, in rupees. */
  amount: number;
  /**
   * Amount in rupees that the page showed before the payment. `amount` is different if the backend has asked for
   * another amount.
   */
  chosen?: number;
}

/**
 * Payment that wasn't started on this phone, so the phone has no order for it: a bank transfer, or a payment on another
 * phone.
 */
export type PaidElsewhere = Omit<EarlierPayment, 'id'>;

export const logOrder = ({ status }: OrderState, kind: DepositKind) =>
  analytics.event('Data_FdPaymentStatus', { status, ...(kind === 'topUp' && { flow: 'fd_topup' }) });

export const renewDeposits = () => refetchQueries([deposits, balances]);

export const nameOf = (amount: number | null): string => `Your FD of ${shortMoney(amount ?? Number.NaN)}`;

export const pendingDeposits = createStatusPoller<DepositPayment, OrderState>({
  async fetchStatus({ id }) {
    if (isInCheckout()) throw new Error('The customer is still paying');
    return readOrder(id);
  },
  outcomeOf({ status }, _, age) {
    if (status === 'SUCCESS') return 'made';
    if (['FAILED', 'ABORTED', 'REFUNDED'].includes(status)) return 'not made';
    if (status !== 'CREATED') return undefined;
    return age > UNPAID_ENDS_AFTER ? 'not made' : 'idle';
  },
  name: ({ amount }) => nameOf(amount),
  onSettled(order, { kind, amount }) {
    const { word } = outcomeOf(order.status);
    if (word) logOrder(order, kind);
    if (order.status === 'SUCCESS' && kind === 'firstDeposit')
      logAppsFlyerEvent(getMetalStatus({ amount, forAmt: true }) ? 'FD_PAY_ABOVE_50K' : 'FD_PAY_BELOW_50K');
    renewDeposits();
    return word;
  },
  keptAs: 'pendingDeposits',
});

/** Polls the status of an FD payment until the payment has ended or the polling times out. Returns the last status. */
export async function lastWordOn(txnId: string, isInFront: () => boolean): Promise<OrderState> {
  const order = await pendingDeposits.follow(txnId, isInFront);
  if (order) return order;
  // `order` is undefined if another page has already shown the result, or if the backend hasn't responded. The caller
  // needs a status in both cases, so the status is fetched once more.
  return readOrder(txnId).catch((error) => {
    if (isSessionExpired(error)) throw error;
    return { status: 'UNKNOWN', txnId };
  });
}
