import { useEffect, useState } from 'react';
import { isUnanswered } from '../../../core/errors/isUnanswered';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { lastBillWithOutstanding, mayBeSettled } from '../../../shared/cardBill/lastBill';
import { fetchBillToPay } from '../../../shared/cardBill/refetchBill';
import { openSettlementPayment, settlement, settlementDues } from '../../../shared/repayment/settlement';

function report(error: unknown): never {
  if (isUnanswered(error)) sendErrorToFirebase(`Error in getLastBillStatusCo in ConfirmAmount ${error}`);
  throw error;
}

async function read(): Promise<void> {
  settlement.invalidate();
  const bill = await fetchBillToPay(lastBillWithOutstanding).catch(report);
  if (mayBeSettled(bill)) await settlement.ensureData();
}
const showError = (error: unknown) =>
  showStandardErrorToast(error, httpStatusOf(error) === 400 ? 'Service Unavailable' : undefined);

/**
 * Returns the current bill. Refetches the bill whenever the page comes to the front, because the customer may have paid
 * it elsewhere. If the bill has a settlement, the settlement's payment page replaces this page.
 */
export function useBillToPay(navigation: Pick<ScreenNavigation, 'isFocused' | 'replace'>) {
  const { data: bill, isLoading, hasFailed } = lastBillWithOutstanding.useData();
  const settled = settlement.useData();
  const [hasFetched, setHasFetched] = useState(false);
  const readBill = () =>
    void read()
      .catch(showError)
      .finally(() => setHasFetched(true));
  useFocusEffect(readBill);
  useOnForeground(readBill);

  const isPerhapsSettled = bill !== undefined && mayBeSettled(bill);
  const areTermsRead = !isPerhapsSettled || settled.hasFailed || (settled.data && !settled.isLoading);
  // The bill counts as unknown during a refetch, because the customer may have paid it meanwhile.
  const isKnown = bill !== undefined && !isLoading && Boolean(areTermsRead);
  const terms = isKnown && isPerhapsSettled ? settled.data : undefined;
  useEffect(() => {
    const dues = terms && settlementDues(terms);
    if (dues && dues.next > 0 && navigation.isFocused()) openSettlementPayment(navigation.replace, dues);
  }, [terms, navigation]);

  return {
    bill,
    isKnown,
    hasFailed: hasFailed || (isPerhapsSettled && settled.hasFailed),
    /** True after this page's first request for the bill has ended, even if the request has failed. */
    hasFetched,
    readBill,
  };
}
