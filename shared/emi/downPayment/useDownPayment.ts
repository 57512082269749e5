import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { balanceEmiPlan } from '../balanceEmiPlan';
import type { PreConversionData } from '../conversion/PreConversionData';
import { eligibleTransactions } from '../eligibleTransactions';

/**
 * What must be paid before the conversion, as the backend says now: the customer may have paid it in another app while
 * the page was open.
 */
export function useDownPayment({
  transactionId,
  isBalance,
  downPaymentAmount = 0,
}: PreConversionData): number {
  const ofBill = balanceEmiPlan.use(({ data }) => data?.downPaymentAmt);
  const ofPurchase = eligibleTransactions.use(
    ({ data }) => data?.list.find((each) => each.transactionId === transactionId)?.downPaymentAmount,
  );
  const refetch = () => {
    if (!downPaymentAmount) return;
    const query = isBalance ? balanceEmiPlan : eligibleTransactions;
    query.invalidate();
    query.fetchIfNeeded();
  };
  useFocusEffect(refetch);
  useOnForeground(refetch);
  return (isBalance ? ofBill : ofPurchase) ?? downPaymentAmount;
}
