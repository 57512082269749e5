import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showToast } from '../../../core/logging/showToast';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { billKindOf } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { bbpsFlowType } from '../../../shared/bills/Bill';
import type { PastBill } from '../../../shared/bills/pastBills';
import { billerInfo } from '../bbps/billers';
import { billersWords, fetchBill, toPayment } from '../bbps/fetchBill';
import { ownAmount } from '../bbps/ownAmount';
import { startBill, useBBPSStore } from '../bbps/useBBPSStore';
import { startRecharge } from '../recharge/useRechargePlansStore';

/**
 * Fetches the current bill of a biller that was paid before. Returns a function that opens the payment page, or the
 * page that asks for missing details. Returns undefined if no bill is due, or if the customer has started another bill.
 */
export async function payAgain(
  bill: PastBill,
  navigation: Pick<ScreenNavigation, 'navigate'>,
): Promise<(() => void) | undefined> {
  const { subCategory, billerId, billerName, itemIconUrl, customerParams, name, identifier = '' } = bill;
  const { isRecharge, start } = billKindOf(subCategory);
  if (isRecharge)
    return () => startRecharge(navigation, { mobileNumber: identifier, rechargeUserName: name });

  const customerDataPayload = { billerId, billerName, itemIconUrl };
  startBill({ subCategory, customerDataPayload, billPayload: { ...customerParams } });
  if (bill.bbpsFlowType === bbpsFlowType.PREPAID) return () => navigation.navigate('BBPSPlans');
  try {
    if (bill.bbpsFlowType === bbpsFlowType.RECHARGE) {
      const info = await billerInfo({ billerId, subCategory }).ensureData();
      if (useBBPSStore.getState().customerDataPayload !== customerDataPayload) return undefined;
      useBBPSStore.setState({ billFetchData: ownAmount(customerDataPayload, info) });
      return toPayment(navigation);
    }
    return (await fetchBill()) === 'due' ? toPayment(navigation) : undefined;
  } catch (error) {
    if (isSessionExpired(error)) return undefined;
    const words = billersWords(error);
    showToast(words ?? 'Please enter your details');
    if (words) return undefined;
    startBill({ subCategory, customerDataPayload });
    // Skips the list of billers, because the biller is already chosen.
    return () => navigation.navigate(start === 'BBPSHome' ? 'BBPSForm' : start);
  }
}
