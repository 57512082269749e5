import { useEffect } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { billSummary } from '../statements/billSummary';
import type { ListedRepayment } from '../statements/ListedRepayment';
import { usePaymentSdk } from './usePaymentSdk';

/** Payments that no bank has confirmed yet: for a page on which the same could be paid again. */
export function useOpenPayments(): ListedRepayment[] {
  const repayments = billSummary.use(({ data }) => data?.currentOutstanding?.repayments);
  const isPaying = usePaymentSdk(({ stage }) => stage !== null);
  useFocusEffect(() => {
    billSummary.markOld();
    billSummary.refresh();
  });
  useEffect(() => {
    if (!isPaying) billSummary.refresh();
  }, [isPaying]);
  return repayments?.filter(({ state }) => state === 'pending') ?? [];
}
