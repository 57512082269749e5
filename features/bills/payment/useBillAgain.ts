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
import { type BillToPay, isSameAmount } from './useBillToPay';

/** The longest time in milliseconds that "Pay" is disabled after the customer comes back from another app. */
const BLOCKS_FOR = 8000;

/** Not an amount of one's own, nor one of the biller's plans. */
const isOwed = ({ billFetchInfo }: FetchedBill) =>
  Number(billFetchInfo.amount) > 0 && !idAt('planId', billFetchInfo);

/**
 * Asks for the bill again, for it may have been paid elsewhere: whenever the customer comes back from another app, and
 * right before they pay.
 */
export function useBillAgain(
  { subCategory, biller, customerParams, bill }: BillToPay,
  isPaying: () => boolean,
) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const ask = () => getBBPSBill(biller, customerParams, subCategory);

  /** Shows what the biller says by now. Undefined: it isn't what the page has said. `part`: what is paid of it. */
  function take(newest: Awaited<ReturnType<typeof ask>>, part?: number): FetchedBill | undefined {
    if ('isAlreadyPaid' in newest) {
      showToast(newest.errorMessage || 'No Bill Due');
      navigation.navigate('BBPSEntry');
      return undefined;
    }
    // The customer has chosen the sum themselves, and it is still owed.
    if (part !== undefined && part < Number(newest.billFetchInfo.amount)) return newest;
    // The store may hold another bill by now, from a page that is closed.
    const own = { subCategory, customerDataPayload: biller, billPayload: customerParams };
    useBBPSStore.setState({ ...own, billFetchData: newest });
    if (isSameAmount(newest, bill)) return newest;
    showToast(`Your bill is now ${getMoney(newest.billFetchInfo.amount)}. Please check it before you pay.`);
    return undefined;
  }

  useOnForeground(() => {
    if (!isOwed(bill) || isPaying() || !navigation.isFocused()) return;
    const refresh = async () => {
      // Without an answer the page stays as it is.
      const newest = await ask().catch(() => undefined);
      if (newest && !isPaying() && navigation.isFocused()) take(newest);
    };
    run(() => Promise.race([refresh(), pause(BLOCKS_FOR)]));
  });

  /** The bill to be paid, with the biller's newest references. Undefined: nothing is paid, and the customer sees why. */
  async function refetch(amount: number): Promise<FetchedBill | undefined> {
    const newest = isOwed(bill) ? await readAtPress(ask()) : undefined;
    // Nobody pays on a page that was left meanwhile.
    if (!navigation.isFocused()) return undefined;
    const isPart = amount < Number(bill.billFetchInfo.amount);
    return newest ? take(newest, isPart ? amount : undefined) : bill;
  }

  return { isAsking: isBusy, refetch };
}
