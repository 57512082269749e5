import { idAt } from '../../../core/helpers/lookups';
import { useReturnToApp } from '../../../core/helpers/useReturnToApp';
import { showToast } from '../../../core/logging/showToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { FetchedBill } from '../../../shared/bills/Bill';
import { fetchBill } from '../bbps/fetchBill';
import { useBBPSStore } from '../bbps/useBBPSStore';
import type { BillToPay } from './useBillToPay';

/** Not an amount of one's own, nor one of the biller's plans. */
const isOwed = ({ billFetchInfo }: FetchedBill) =>
  Number(billFetchInfo.amount) > 0 && !idAt('planId', billFetchInfo);

/**
 * Asks for the bill again whenever the customer comes back from another app: it may have been paid there. Answers
 * whether the biller is being asked.
 */
export function useBillAgain({ bill, customerParams }: BillToPay, isPaying: () => boolean): boolean {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  useReturnToApp(() => {
    const isNewest = useBBPSStore.getState().billPayload === customerParams;
    if (!isOwed(bill) || !isNewest || isPaying() || !navigation.isFocused()) return;
    run(async () => {
      // Without an answer the page stays as it is.
      const found = await fetchBill().catch(() => undefined);
      if (found !== 'nothingDue') return;
      showToast(useBBPSStore.getState().errorMessage || 'No Bill Due');
      return () => navigation.navigate('BBPSEntry');
    });
  });
  return isBusy;
}
