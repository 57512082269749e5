import { View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { AccountsInfo } from '../paymentPage/AccountsInfo';
import { AccountsInfoModal } from '../paymentPage/AccountsInfoModal';
import { ErrorModal } from '../paymentPage/ErrorModal';
import { PayFooter } from '../paymentPage/PayFooter';
import { PaymentInfo } from '../paymentPage/PaymentInfo';

/** A payment that is on its way stays what it is. As long as the customer is asked, nothing is. */
function close(): void {
  const { upiCollectModalState, isPaying, question, resetState } = useUpiPayment.getState();
  if (upiCollectModalState !== 'DEFAULT' && (!isPaying || question)) resetState();
}

/** Pays a request for money over the list of them. It stays until the payment has ended. */
export function CollectRequestModal() {
  const { upiCollectModalState, isPaying, question } = useUpiPayment();
  const isOpen = upiCollectModalState !== 'DEFAULT';
  useFocusEffect(() => () => {
    useUpiPayment.getState().leave();
    // Left open it would stand over the next list.
    close();
  });
  return (
    <>
      <Drawer
        isVisible={isOpen}
        closeModal={close}
        isSwipeable={!isPaying}
        propagateSwipe
        label="Pay the request"
      >
        <DrawerMarker />
        <SheetScroll footer={<PayFooter />}>
          <PaymentInfo height={300} />
          <View style={{ height: 20 }} />
          <AccountsInfo />
        </SheetScroll>
      </Drawer>
      {/* Of another payment, which was left, they would speak here. */}
      {isOpen && <AccountsInfoModal showAddAccount={false} />}
      {isOpen && <ErrorModal />}
      <PayAgainDialog question={isOpen ? question : null} />
    </>
  );
}
