import { useState } from 'react';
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
  const [dataAtMount] = useState(eligibleTransactions.getData);
  const ofBill = balanceEmiPlan.useData(({ data }) => data && (data.downPaymentAmt ?? 0));
  const ofPurchase = eligibleTransactions.useData(({ data, isLoading, hasFailed }) => {
    const purchase = data?.list.find((each) => each.transactionId === transactionId);
    if (purchase) return purchase.downPaymentAmount ?? 0;
    // The purchase may be newer than a list that was loaded before the page opened.
    const isOutdated = data === dataAtMount && (isLoading || hasFailed);
    return data && !isOutdated ? 0 : undefined;
  });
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
