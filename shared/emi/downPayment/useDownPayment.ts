import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { balanceEmiPlan } from '../balanceEmiPlan';
import type { PreConversionData } from '../conversion/PreConversionData';
import { eligibleTransactions } from '../eligibleTransactions';

type FirstPayment = Pick<PreConversionData, 'transactionId' | 'downPaymentAmount'>;

/** Returns the backend's data that names the first payment: of a purchase, or of the bill, which has no number. */
export const firstPaymentQuery = (transactionId?: string) =>
  transactionId === undefined ? balanceEmiPlan : eligibleTransactions;

/**
 * Returns the amount that has to be paid before the conversion. The backend's latest response decides, because the
 * customer may have paid in another app while the page was open: a purchase or a bill that it no longer lists needs no
 * first payment. The page's own amount counts only until the first response.
 */
export function useFirstPaymentAmount({ transactionId, downPaymentAmount = 0 }: FirstPayment): number {
  const ofBill = balanceEmiPlan.use(({ data }) => data && (data.downPaymentAmt ?? 0));
  const ofPurchase = eligibleTransactions.use(
    ({ data }) =>
      data && (data.list.find((each) => each.transactionId === transactionId)?.downPaymentAmount ?? 0),
  );
  return (transactionId === undefined ? ofBill : ofPurchase) ?? downPaymentAmount;
}

/** Like `useFirstPaymentAmount`, and fetches the amount again whenever the customer comes back to the page. */
export function useDownPayment(payment: FirstPayment): number {
  const refetch = () => {
    if (!payment.downPaymentAmount) return;
    const query = firstPaymentQuery(payment.transactionId);
    query.invalidate();
    query.fetchIfNeeded();
  };
  useFocusEffect(refetch);
  useOnForeground(refetch);
  return useFirstPaymentAmount(payment);
}
