import { NavigationService } from '../../../core/navigation/NavigationService';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import type { PaymentResult } from '../bridge/payments';
import { closesAfter, getWayBack } from './getWayBack';
import type { Onward, Payment, PaymentRequest } from './PaymentRequest';
import { noteResult } from './useUnreadResult';

const PAGE = 'UpiTransactionStatus';

function onwardFrom({
  paymentData,
  paymentInitiatedFrom,
  paymentInfo: typed,
}: Payment & PaymentRequest): Onward | undefined {
  if (paymentData.paymentType === 'COLLECT') return undefined;
  return {
    wayBack: getWayBack(paymentInitiatedFrom),
    closes: closesAfter(paymentInitiatedFrom),
    again: { paymentData, paymentInitiatedFrom, typed },
  };
}

/**
 * Replaces the payment page with the payment status page. `page` is the navigation of the payment page. If the customer
 * has left the payment page, `page` is undefined, and the status page opens above the current page.
 */
export function openStatus(
  result: PaymentResult,
  payment: Payment & PaymentRequest,
  page?: ScreenNavigation,
): void {
  const transactionData = { ...result, ...payment.paymentInfo };
  noteResult();
  if (page) page.replace(PAGE, { transactionData, onward: onwardFrom(payment) });
  else new NavigationService().push(PAGE, { transactionData, onward: { wayBack: 'below' } });
}
