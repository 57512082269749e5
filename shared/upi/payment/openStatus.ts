import { NavigationService } from '../../../core/navigation/NavigationService';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import type { PaymentResult } from '../bridge/payments';
import { closesAfter, getWayBack } from './getWayBack';
import type { Onward, Payment, PaymentRequest } from './PaymentRequest';
import type { PaymentInfo } from './UPIPayment';
import { noteResult, useUnreadResult } from './useUnreadResult';

const PAGE = 'UpiTransactionStatus';

interface Status {
  transactionData: PaymentResult & Partial<PaymentInfo>;
  onward?: Onward;
}

function onwardFrom(
  { status }: PaymentResult,
  { paymentData, paymentInitiatedFrom, paymentInfo: typed }: Payment & PaymentRequest,
): Onward | undefined {
  if (paymentData.paymentType === 'COLLECT') return undefined;
  return {
    wayBack: getWayBack(paymentInitiatedFrom),
    closes: status === 'SUCCESS' ? closesAfter(paymentInitiatedFrom) : undefined,
    again: status === 'FAIL' ? { paymentData, paymentInitiatedFrom, typed } : undefined,
  };
}

/** Tells how a payment ended, in the place of its own page or over whichever the customer has gone on to. */
export function openStatus(status: Status, navigation?: ScreenNavigation): void {
  noteResult();
  if (navigation) navigation.replace(PAGE, status);
  else new NavigationService().push(PAGE, status);
}

/** Tells how a payment ended that was pending: on its page, or in a word to whoever has gone on. */
export function tellLate(status: Status, transactionId: string | undefined): void {
  useUnreadResult.setState(({ count }) => ({ count: count + 1 }));
  const { payeeName = 'your payee', payingTo = payeeName, status: end } = status.transactionData;
  if (transactionId === useUnreadResult.getState().transactionId)
    new NavigationService().navigate(PAGE, status);
  else if (end === 'SUCCESS') toast.show(`Your payment to ${payingTo} was successful`, 'long');
  else if (end === 'FAIL') toast.show(`Your payment to ${payingTo} failed`, 'long');
}

/** Of a payment that was put together in the app; `isInFront`: its page is. */
export const statusFrom =
  (payment: Payment & PaymentRequest, isInFront: boolean) =>
  (result: PaymentResult): Status => ({
    transactionData: { ...result, ...payment.paymentInfo },
    onward: isInFront ? onwardFrom(result, payment) : { wayBack: 'below' },
  });
