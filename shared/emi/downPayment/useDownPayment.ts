import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { balanceEmiPlan } from '../balanceEmiPlan';
import type { PreConversionData } from '../conversion/PreConversionData';
import { eligibleTransactions } from '../eligibleTransactions';

type FirstPayment = Pick<PreConversionData, 'transactionId' | 'downPaymentAmount'>;

/**
 * Returns the query that contains the amount of the first payment: `eligibleTransactions` for a purchase, or
 * `balanceEmiPlan` for the bill, which has no transaction id.
 */
export const firstPaymentQuery = (transactionId?: string) =>
  transactionId === undefined ? balanceEmiPlan : eligibleTransactions;

/**
 * Returns the amount that the customer must pay before the conversion. The amount comes from the backend's latest
 * response, because the customer may have paid in another app meanwhile. It is 0 if the response no longer contains the
 * purchase or the bill. `downPaymentAmount` is only used until the first response.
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
