import { useRef } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Routes } from '../../../core/navigation/Routes';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { isPaid, lastBill } from '../../../shared/cardBill/lastBill';
import { balanceEmiIntent } from '../../../shared/emi/balanceEmiIntent';
import type { usePaidPlan } from '../../../shared/emi/conversion/usePaidPlan';
import { downPaymentStates } from '../../../shared/emi/downPayment/paymentStateView';
import { firstPaymentQuery, useFirstPaymentAmount } from '../../../shared/emi/downPayment/useDownPayment';

export type AwaitedInformation = NonNullable<Routes['PaymentConfirmation']>['paymentInformation'];

type AwaitedPaymentState =
  | 'loading'
  /** The status of the down payment couldn't be loaded, so it is unknown whether the customer has paid. */
  | 'unread'
  | 'due'
  | 'paid'
  /** The whole bill is paid, so there is nothing to convert. */
  | 'billPaid'
  /** No amount is due, and no plan is waiting for a payment. */
  | 'over';

interface Known {
  /** Id of the purchase that the EMI plan is for. Undefined if the plan is for a bill. */
  transactionId?: string;
  conversion: ReturnType<typeof usePaidPlan>;
  isPaying: boolean;
  /** True while the bank still has to confirm a payment. */
  isOpen: boolean;
}

/** Returns the status of an EMI plan's down payment, and refetches it whenever the customer returns to the page. */
export function useAwaitedPayment(
  { paymentStatus, madAmount, callBalanceEmiApi }: AwaitedInformation,
  { transactionId, conversion, isPaying, isOpen }: Known,
) {
  const dueQuery = firstPaymentQuery(transactionId);
  const owed = dueQuery.useData();
  const due = useFirstPaymentAmount({ transactionId, downPaymentAmount: madAmount });
  const intent = balanceEmiIntent.useData();
  const bill = lastBill.useData();

  const read = () => {
    dueQuery.ensureData().catch((error) => {
      if (httpStatusOf(error) === undefined && !isSessionExpired(error))
        EventLogger.errorEvent({
          pageName: 'PaymentConfirmation',
          methodName: 'balanceEmiEligibleApi',
          error,
        });
    });
    balanceEmiIntent.fetchIfNeeded();
    lastBill.fetchIfNeeded();
  };
  const refetch = () => {
    for (const query of [dueQuery, balanceEmiIntent, lastBill]) query.invalidate();
    read();
  };
  // True if the previous page has just loaded the amount, so that this page doesn't fetch it again.
  const isRead = useRef(!callBalanceEmiApi && madAmount !== undefined);
  useFocusEffect(() => {
    if (isRead.current) {
      lastBill.invalidate();
      read();
    } else refetch();
    isRead.current = false;
  });
  useOnForeground(refetch);

  const isLoading = owed.isLoading || intent.isLoading;
  /** Status of the down payment. Until the first response has arrived, this is the status from the previous page. */
  const status = intent.data === undefined ? paymentStatus : intent.data?.status;
  const hasPaid = status === downPaymentStates.success;

  const isForBill = transactionId === undefined && conversion === undefined && intent.data !== null;
  const isBillPaid = isForBill && bill.data !== undefined && isPaid(bill.data);
  // A bill that was converted to EMIs also counts as paid. Only the response for `intent` shows the difference, because
  // the plan is null after the conversion.
  const isUpToDate = [bill, intent].every((query) => !query.isLoading && !query.hasFailed);

  function stateNow(): AwaitedPaymentState {
    if (conversion === 'converting' || conversion === 'refused') return 'paid';
    if (isOpen) return hasPaid ? 'paid' : 'due';
    // Checks the bill first, because `due` may still contain the down payment from before the bill was paid.
    if (isBillPaid && !isPaying && isUpToDate) return 'billPaid';
    if (!hasPaid) {
      if (intent.hasFailed) return 'unread';
      if (due > 0) return 'due';
      if (owed.hasFailed) return 'unread';
      if (isPaying || isLoading || !owed.data || intent.data === undefined) return 'loading';
    }
    if (isForBill && bill.isLoading) return 'loading';
    if (isBillPaid) return 'billPaid';
    return hasPaid ? 'paid' : 'over';
  }
  return { state: stateNow(), status, due, isLoading, refetch };
}
