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

/**
 * Closes the sheet, unless a payment is running. `isPaying` is already true while the app asks whether the customer
 * wants to pay again (`question`), but the sheet can still be closed then, because nothing is paid yet.
 */
function close(): void {
  const { upiCollectModalState, isPaying, question, resetState } = useUpiPayment.getState();
  if (upiCollectModalState !== 'DEFAULT' && (!isPaying || question)) resetState();
}

/** Pays a collect request in a sheet over the list of requests. The sheet stays open until the payment has ended. */
export function CollectRequestModal() {
  const { upiCollectModalState, isPaying, question } = useUpiPayment();
  const isOpen = upiCollectModalState !== 'DEFAULT';
  useFocusEffect(() => () => {
    useUpiPayment.getState().leave();
    // Closes the sheet when the customer leaves the page, so that it isn't still open when they return.
    close();
  });
  return (
    <>
      <Drawer
        isVisible={isOpen}
        closeModal={close}
        isSwipeable={!isPaying}
        propagateSwipe
        label="Pay the requested amount"
      >
        <DrawerMarker />
        <SheetScroll footer={<PayFooter />}>
          <PaymentInfo height={300} />
          <View style={{ height: 20 }} />
          <AccountsInfo />
        </SheetScroll>
      </Drawer>
      {/*
       * These dialogs are only rendered while the payment sheet is open. Otherwise they could show messages of an
       * earlier payment.
       */}
      {isOpen && <AccountsInfoModal showAddAccount={false} />}
      {isOpen && <ErrorModal />}
      <PayAgainDialog question={isOpen ? question : null} />
    </>
  );
}
