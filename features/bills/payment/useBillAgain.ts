import { useRef } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { showToast } from '../../../core/logging/showToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { readAtPress } from '../../../core/requests/readAtPress';
import { pause } from '../../../core/requests/timing';
import type { FetchedBill } from '../../../shared/bills/Bill';
import { getMoney } from '../../../ui/money/getMoney';
import { getBBPSBill } from '../bbps/fetchBill';
import { useBBPSStore } from '../bbps/useBBPSStore';
import { type BillToPay, isSameAmount } from './useShownBill';

/** The longest time in milliseconds that the customer can't pay because the app waits for the biller. */
const MAX_BLOCK_MS = 8000;

/** Age in milliseconds after which the bill may be outdated, for example because somebody has paid it at a counter. */
const OLD_AFTER_MS = 60_000;

/** Returns true if the biller has sent a bill. False for amounts that the customer chooses and for prepaid plans. */
const isOwed = ({ billFetchInfo }: FetchedBill) =>
  Number(billFetchInfo.amount) > 0 && !idAt('planId', billFetchInfo);

/**
 * Fetches the bill again when the customer comes back from another app and right before the payment, because the bill
 * may have been paid elsewhere.
 */
export function useBillAgain(
  { subCategory, biller, customerParams, bill }: BillToPay,
  isPaying: () => boolean,
) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  /**
   * Time of the last request for the bill. The first request came right before the page opened. 0 if the request failed
   * when the customer came back from another app.
   */
  const askedAt = useRef(Date.now());
  const ask = () => {
    askedAt.current = Date.now();
    return getBBPSBill(biller, customerParams, subCategory);
  };

  /**
   * Shows the refetched bill, and returns it if the payment can continue. Returns undefined if the customer must check
   * the new amount first, or if nothing is due. `part` is the amount of a part payment.
   */
  function take(newest: Awaited<ReturnType<typeof ask>>, part?: number): FetchedBill | undefined {
    if ('isAlreadyPaid' in newest) {
      showToast(newest.errorMessage || 'No Bill Due');
      navigation.navigate('BBPSEntry');
      return undefined;
    }
    // A part payment can continue if it is still lower than the refetched bill, even if the amount of the bill has
    // changed.
    if (part !== undefined && part < Number(newest.billFetchInfo.amount)) return newest;
    // Stores the biller and the account again, because another page may have replaced them in the store.
    const own = { subCategory, customerDataPayload: biller, billPayload: customerParams };
    useBBPSStore.setState({ ...own, billFetchData: newest });
    if (isSameAmount(newest, bill)) return newest;
    showToast(`Your bill is now ${getMoney(newest.billFetchInfo.amount)}. Please check it before you pay.`);
    return undefined;
  }

  useOnForeground(() => {
    if (!isOwed(bill) || isPaying() || !navigation.isFocused()) return;
    const refresh = async () => {
      const newest = await ask().catch(() => {
        // The page keeps the old bill, and the next press on the pay button waits longer for the biller.
        askedAt.current = 0;
      });
      if (newest && !isPaying() && navigation.isFocused()) take(newest);
    };
    run(() => Promise.race([refresh(), pause(MAX_BLOCK_MS)]));
  });

  /**
   * Refetches the bill right before the payment. Returns undefined to stop the payment, for example if the amount has
   * changed.
   */
  async function refetch(amount: number): Promise<FetchedBill | undefined> {
    // Waits longer if the bill may be outdated, but not at each press, because some billers never respond.
    const timeoutMs = Date.now() - askedAt.current > OLD_AFTER_MS ? MAX_BLOCK_MS : undefined;
    const newest = isOwed(bill) ? await readAtPress(ask(), timeoutMs) : undefined;
    // Stops the payment if the customer has left the page during the request.
    if (!navigation.isFocused()) return undefined;
    const isPart = amount < Number(bill.billFetchInfo.amount);
    return newest ? take(newest, isPart ? amount : undefined) : bill;
  }

  return { isAsking: isBusy, refetch };
}
