import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import type { PageEnd } from '../../../shared/store/payment/GatewayPage';
import { logRentStep } from '../logRent';
import { type CreatedRent, createRentOrder, type RentOrder } from './createRentOrder';

const pageName = 'RentAmountConfirmation';

/** One order at a time: the next one can only be made once the gateway's page has closed. */
export function useRentPayment() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [created, setCreated] = useState<CreatedRent | null>(null);
  /** Nobody knows what became of the order. Nothing is charged for one whose page nobody has seen. */
  const [hasFailed, setHasFailed] = useState(false);

  const pay = (order: RentOrder) =>
    run(async () => {
      try {
        const rent = await createRentOrder(order);
        logRentStep(pageName, rent ? 'OrderIdCreated' : 'OrderIdFailed');
        if (rent) setCreated(rent);
        else toast.show('Please try after sometime', 'long');
      } catch (error) {
        if (isSessionExpired(error)) return;
        setHasFailed(true);
        toast.show(statusOf(error) ? 'Please try after sometime' : 'Error in Service', 'long');
        sendErrorToFirebase(`Error in createOrder in ${pageName} ${error}`);
      }
    });

  const end = (how: PageEnd) => {
    if (!created) return;
    const { orderNo: orderId } = created;
    setCreated(null);
    if (how === 'cancel' || how === 'left') return;
    if (typeof how === 'object') {
      toast.show('Something went wrong', 'long');
      sendErrorToFirebase(`Error in the payment page of a rent: ${how.code ?? ''} ${how.description}`);
    }
    // The card may have been charged however the page has ended: the company knows.
    navigation.whenInFront(() =>
      navigation.replace('RentPaymentStatusScreen', { orderId, calledFrom: pageName }),
    );
  };

  return { isBusy, created, hasFailed, forgetFailure: () => setHasFailed(false), pay, end };
}
