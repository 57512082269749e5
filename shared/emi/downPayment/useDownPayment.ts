import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { balanceEmiPlan } from '../balanceEmiPlan';
import type { PreConversionData } from '../conversion/PreConversionData';
import { eligibleTransactions } from '../eligibleTransactions';

type FirstPayment = Pick<PreConversionData, 'transactionId' | 'downPaymentAmount'>;

/**
 * Returns the query that contains the amount of the down payment. A purchase has a transaction id, the bill has none.
 */
export const firstPaymentQuery = (transactionId?: string) =>
  transactionId === undefined ? balanceEmiPlan : eligibleTransactions;

/**
 * Returns the amount that the customer must pay before the conversion to EMIs. Uses `downPaymentAmount` until the
 * backend has responded. Returns 0 if the backend no longer lists the purchase or the bill.
 */
export function useFirstPaymentAmount({ transactionId, downPaymentAmount = 0 }: FirstPayment): number {
  const ofBill = balanceEmiPlan.use(({ data }) => data && (data.downPaymentAmt ?? 0));
  const ofPurchase = eligibleTransactions.use(
    ({ data }) =>
      data && (data.list.find((each) => each.transactionId === transactionId)?.downPaymentAmount ?? 0),
  );
  return (transactionId === undefined ? ofBill : ofPurchase) ?? downPaymentAmount;
}

/** Like `useFirstPaymentAmount`, but refetches the amount whenever the customer returns to the page. */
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
