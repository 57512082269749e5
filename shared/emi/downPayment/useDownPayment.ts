import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { balanceEmiPlan } from '../balanceEmiPlan';
import type { PreConversionData } from '../conversion/PreConversionData';
import { eligibleTransactions } from '../eligibleTransactions';

/**
 * Returns the amount that has to be paid before the conversion. The backend's latest response decides, because the
 * customer may have paid in another app while the page was open: a purchase or a bill that it no longer lists needs no
 * first payment. The page's own amount counts only until the first response.
 */
export function useDownPayment({
  transactionId,
  isBalance,
  downPaymentAmount = 0,
}: PreConversionData): number {
  const ofBill = balanceEmiPlan.use(({ data }) => data && (data.downPaymentAmt ?? 0));
  const ofPurchase = eligibleTransactions.use(
    ({ data }) =>
      data && (data.list.find((each) => each.transactionId === transactionId)?.downPaymentAmount ?? 0),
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
