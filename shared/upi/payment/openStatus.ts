import { NavigationService } from '../../../core/navigation/NavigationService';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import type { PaymentResult } from '../bridge/payments';
import { closesAfter, getWayBack } from './getWayBack';
import type { Onward, Payment, PaymentRequest } from './PaymentRequest';
import { useUnreadResult } from './useUnreadResult';

function onwardFrom(
  { status }: PaymentResult,
  { paymentData, paymentInitiatedFrom, paymentInfo: typed }: Payment & PaymentRequest,
): Onward {
  return {
    wayBack: getWayBack(paymentInitiatedFrom),
    closes: status === 'SUCCESS' ? closesAfter(paymentInitiatedFrom) : undefined,
    again: status === 'FAIL' ? { paymentData, paymentInitiatedFrom, typed } : undefined,
  };
}

/** Tells how a payment ended, in the place of its own page or over whichever the customer has gone on to. */
export function openStatus(
  result: PaymentResult,
  payment: Payment & PaymentRequest,
  /** Of the payment's page, while that is in front. */
  navigation?: ScreenNavigation,
): void {
  const transactionData = { ...result, ...payment.paymentInfo };
  useUnreadResult.setState({ isUnread: true });
  if (!navigation)
    new NavigationService().push('UpiTransactionStatus', { transactionData, onward: { wayBack: 'below' } });
  else if (payment.paymentData.paymentType === 'COLLECT')
    navigation.replace('UpiTransactionStatus', { transactionData });
  else navigation.replace('UpiTransactionStatus', { transactionData, onward: onwardFrom(result, payment) });
}
