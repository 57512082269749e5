import { NavigationService } from '../../../core/navigation/NavigationService';
import { refreshBill } from '../../repayment/payment/refreshBill';
import { getUiScanAndPay, getUiSendMoney, type PaymentResult, type PayOptions } from '../bridge/payments';
import { tellUpiFailure } from '../bridge/runOnSdk';
import { payType } from '../bridge/upiEnums';
import { useUpiLite } from '../lite/useUpiLite';
import { useUpiPayment } from '../useUpiPayment';
import { tellLate } from './openStatus';
import type { Onward } from './PaymentRequest';
import { noteResult } from './useUnreadResult';

/** Lets the customer pay on one of the SDK's pages and tells how it ended; false when nothing was paid. */
function payOnSdkPage(
  pay: (options: PayOptions) => Promise<PaymentResult>,
  signal?: AbortSignal,
): Promise<boolean> {
  const { requestNo } = useUpiPayment.getState();
  return new Promise((resolve) => {
    let told: PaymentResult | undefined;
    const tell = (transactionData: PaymentResult) => {
      // The customer may have chosen the card there.
      if (transactionData.status !== 'FAIL') refreshBill();
      if (told) return tellLate({ transactionData }, told.gatewayTransactionId);
      told = transactionData;
      // A link may have brought another payment meanwhile, which waits below.
      const isLast = useUpiPayment.getState().requestNo === requestNo;
      const onward: Onward | undefined = isLast ? undefined : { wayBack: 'below' };
      noteResult();
      new NavigationService().navigate('UpiTransactionStatus', { transactionData, onward });
      useUpiLite.getState().getUpiLiteState();
      resolve(true);
    };
    pay({ onPending: tell, signal }).then(tell, (error) => {
      tellUpiFailure(error);
      resolve(told !== undefined);
    });
  });
}

export const scanAndPay = (signal?: AbortSignal) => payOnSdkPage(getUiScanAndPay, signal);
export const sendMoneyUi = (signal?: AbortSignal) => {
  useUpiPayment.getState().beginPayment({ paymentData: { paymentType: payType.P2P_PAY } });
  return payOnSdkPage(getUiSendMoney, signal);
};
