import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { billSummary, type ListedRepayment } from '../../cardBill/billSummary';
import { pendingRepayments } from './pendingRepayments';
import { usePaymentSdk } from './usePaymentSdk';

/**
 * Returns the pending repayments that were made on this phone. `useOpenPayments` also returns repayments from other
 * phones.
 */
export function useOwnOpenPayments(): ListedRepayment[] {
  const isPaying = usePaymentSdk(({ stage }) => stage !== null);
  const own = pendingRepayments.useData(() => !isPaying);
  return own.map(({ id, amount }) => ({
    transactionToken: id,
    state: 'pending',
    provider: 'JUSPAY',
    amount,
  }));
}

function readList(): void {
  billSummary.invalidate();
  billSummary.fetchIfNeeded();
}

/**
 * Returns all pending repayments, including repayments from other phones. Use this hook on pages where the customer
 * could pay the same amount again.
 */
export function useOpenPayments(): ListedRepayment[] {
  const own = useOwnOpenPayments();
  const repayments = billSummary.useData(({ data }) => data?.currentOutstanding?.repayments) ?? [];
  useFocusEffect(readList);
  useOnForeground(readList);
  const listed = repayments.filter(({ state }) => state === 'pending');
  const isListed = (id: string) => listed.some(({ transactionToken }) => transactionToken === id);
  return [...own.filter(({ transactionToken }) => !isListed(transactionToken)), ...listed];
}
