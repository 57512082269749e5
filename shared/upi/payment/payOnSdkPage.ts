import { NavigationService } from '../../../core/navigation/NavigationService';
import { refetchBill } from '../../cardBill/refetchBill';
import { getUiScanAndPay, getUiSendMoney } from '../bridge/payments';
import { showUpiErrorToast } from '../bridge/runOnSdk';
import { payType } from '../bridge/upiEnums';
import { useUpiLite } from '../lite/useUpiLite';
import { useUpiPayment } from '../useUpiPayment';
import { remembered } from './openPayments';
import { noteResult } from './useUnreadResult';

/**
 * Lets the customer pay on one of the SDK's pages, and opens the payment status page. Returns false if nothing was
 * paid.
 */
async function payOnSdkPage(pay: typeof getUiSendMoney, signal?: AbortSignal): Promise<boolean> {
  const { requestNo } = useUpiPayment.getState();
  try {
    const transactionData = await remembered({}, () => pay(signal));
    // Refetches the card's bill, because the customer may have paid with the Quorvel card.
    if (transactionData.status !== 'FAIL') refetchBill();
    // If a payment link has started another payment meanwhile, the status page opens on top of that payment's page.
    const isLast = useUpiPayment.getState().requestNo === requestNo;
    noteResult();
    new NavigationService().navigate('UpiTransactionStatus', {
      transactionData,
      onward: isLast ? undefined : { wayBack: 'below' },
    });
    useUpiLite.getState().getUpiLiteState();
    return true;
  } catch (error) {
    showUpiErrorToast(error);
    return false;
  }
}

export const scanAndPay = (signal?: AbortSignal) => payOnSdkPage(getUiScanAndPay, signal);
export const sendMoneyUi = (signal?: AbortSignal) => {
  useUpiPayment.getState().beginPayment({ paymentData: { paymentType: payType.P2P_PAY } });
  return payOnSdkPage(getUiSendMoney, signal);
};
