import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import {
  endInWords,
  isSameAs,
  type OpenPayment,
  openPayments,
  orderOf,
} from '../../../shared/upi/payment/openPayments';
import { openStatus, resultOf } from '../../../shared/upi/payment/openStatus';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';

/** What is to be paid here may just have been paid, by an earlier press: that takes the place of the page. */
export function useEarlierEnd(navigation: ScreenNavigation): void {
  const isSame = (item: OpenPayment) => {
    const payment = useUpiPayment.getState();
    return !payment.isPaying && isSameAs(orderOf(payment))(item);
  };
  openPayments.use(isSame);
  openPayments.useEnd(isSame, (state, item) => {
    if (state.status !== 'SUCCESS') return toast.show(endInWords(state, item), 'long');
    const payment = useUpiPayment.getState();
    payment.changeState({ isOver: true, isAccountInfoModal: false, upiCollectModalState: 'DEFAULT' });
    openStatus(resultOf({ is: 'made', state, item }), payment, navigation);
  });
}
