import { type ComponentProps, type Ref, useEffect, useRef, useState } from 'react';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import type { OrderStatusRecord } from '../../../shared/store/payment/getStatus';
import { InAppPayment, type InAppPaymentHandle } from '../../../shared/store/payment/InAppPayment';
import type { PaymentCompletionResult } from '../../../shared/store/payment/PaymentFlow';
import { storeError } from '../../../shared/store/storeError';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MessagePage } from '../../../ui/MessagePage';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { VelocityDeclinedModal } from './VelocityDeclinedModal';

interface SellingPageProps extends Omit<ComponentProps<typeof ScreenWithHeader>, 'navigation'> {
  /** Ref to the page's `InAppPayment`. Call its `initFlow` to start the payment. */
  payment: Ref<InAppPaymentHandle>;
  pageName: string;
  itemNo: string;
  /** Toast if the backend rejects the data that the customer typed. */
  whenRefused?: string;
  /** Called when the order exists, even if its payment failed or is pending. */
  onOrdered: (order: OrderStatusRecord) => void;
}

type Trouble = { is: 'failed' | 'unknown' } | { is: 'declined'; message: string };

/**
 * Layout of a page that sells a product. If a purchase fails, the page explains why and lets the customer try again.
 */
export function SellingPage({
  payment,
  pageName,
  itemNo,
  whenRefused,
  onOrdered,
  ...page
}: SellingPageProps) {
  const navigation = useNavigation();
  const [trouble, setTrouble] = useState<Trouble>();
  const forget = () => setTrouble(undefined);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);

  const finish = (result: PaymentCompletionResult) => {
    EventLogger.handleRating(false, pageName);
    const log = (message: string) =>
      sendErrorToFirebase(createQuorvelError(message, services.InAppPayment, errorNames.Misc));
    if ('stage' in result) {
      // Doesn't call `onOrdered` if this page was closed meanwhile, because a toast then shows the result of the order.
      if (!isLeft.current) navigation.whenFocused(() => onOrdered(result));
      return;
    }
    if (result.status === 'CANCEL') return log(`Payment for item - ${itemNo} cancelled by user`);
    if (result.errorType === 'WEB_LOAD_ERROR') {
      log(`It is unknown if item ${itemNo} was paid: ${result.data.description}`);
      return setTrouble({ is: 'unknown' });
    }
    if (result.errorType !== 'API_ERROR') return;
    const { errorCode, errorMessage } = result.data;
    log(`Item ${itemNo} wasn't ordered: ${errorCode} ${errorMessage}`);
    // Shows no message if the session has expired, because the app shows its own dialog then.
    if (errorCode.includes(errorNames.SessionExpired)) return;
    if (errorCode.includes(errorNames.VelocityDeclined))
      return setTrouble({ is: 'declined', message: errorMessage });
    if (whenRefused && errorCode.includes(errorNames.ValidatorFailed) && errorMessage.includes('422'))
      return toast.show(whenRefused, 'long');
    setTrouble({ is: 'failed' });
  };

  if (trouble?.is === 'unknown') {
    const openPurchases = () => {
      forget();
      navigation.navigate('OrderHistory', { returnScreen: 'Store' });
      return true;
    };
    return (
      <MessagePage
        picture={<StatusMark isGood={null} />}
        title="We are checking your payment"
        paragraphs={[
          'We don’t know yet if your payment went through.',
          'Please check My Purchases before you pay again.',
        ]}
        onBackPress={openPurchases}
        footer={<VynButton text="My Purchases" onPress={openPurchases} />}
      />
    );
  }
  const hasFailed = trouble?.is === 'failed';
  return (
    <>
      <ScreenWithHeader
        {...page}
        navigation={navigation}
        isError={hasFailed || page.isError}
        errorConfig={hasFailed ? storeError(forget) : page.errorConfig}
        onErrorBackPress={hasFailed ? forget : page.onErrorBackPress}
      />
      <VelocityDeclinedModal
        message={trouble?.is === 'declined' ? trouble.message : null}
        closeModal={forget}
      />
      <InAppPayment ref={payment} onCompletionHandler={finish} />
    </>
  );
}
