import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { usePayOnce } from '../../../shared/payOnce/usePayOnce';
import type { PageEnd } from '../../../shared/store/payment/GatewayPage';
import { stateOf } from '../history/RentPayment';
import { logRentStep } from '../logRent';
import { type CreatedRent, createRentOrder, type RentOrder } from './createRentOrder';
import { pendingRents } from './pendingRents';

const pageName = 'RentAmountConfirmation';

/** One order at a time, and none for a landlord who may have the rent already. */
export function useRentPayment(landlordId: string) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const { askBefore, question } = usePayOnce(pendingRents);
  const [created, setCreated] = useState<CreatedRent | null>(null);
  /** There is no page on which to pay. */
  const [hasFailed, setHasFailed] = useState(false);

  const isSame = (rent: { landlordId: string }) => rent.landlordId === landlordId;
  const openStatus = (orderId: string) =>
    navigation.replace('RentPaymentStatusScreen', { orderId, calledFrom: pageName });

  // What was paid before the app's last start is asked for here.
  pendingRents.use(isSame);
  pendingRents.useEnd(
    (rent) => (created ? rent.id === created.orderNo : isSame(rent)),
    (payment, { id }) => {
      // Paid in another app: the gateway's page needn't lead back any more.
      if (created) return end('success');
      // What nobody has paid can be paid here.
      if (!['PAYMENT_PENDING', 'PAYMENT_FAILED'].includes(stateOf(payment))) openStatus(id);
    },
  );

  const pay = (order: Omit<RentOrder, 'id'>) =>
    run(async () => {
      try {
        const earlier = await askBefore(isSame);
        if (earlier?.is === 'made') {
          const name = earlier.state.recipientName || 'your landlord';
          toast.show(`You have paid ${name} already. Nothing more was charged.`, 'long');
        }
        if (earlier) return () => openStatus(earlier.item.id);
        const rent = await createRentOrder({ id: landlordId, ...order });
        const isRefused = 'refusal' in rent;
        logRentStep(pageName, isRefused ? 'OrderIdFailed' : 'OrderIdCreated');
        if (isRefused) return toast.show(rent.refusal, 'long');
        return () => {
          pendingRents.add({ id: rent.orderNo, since: Date.now(), landlordId });
          setCreated(rent);
        };
      } catch (error) {
        if (isSessionExpired(error)) return;
        setHasFailed(true);
        toast.show(statusOf(error) ? 'Please try after sometime' : 'Error in Service', 'long');
        sendErrorToFirebase(`Error in createOrder in ${pageName} ${error}`);
      }
    });

  const end = (how: PageEnd) => {
    if (!created) return;
    const { orderNo } = created;
    setCreated(null);
    if (typeof how === 'object') {
      toast.show('Something went wrong', 'long');
      sendErrorToFirebase(`Error in the payment page of a rent: ${how.code ?? ''} ${how.description}`);
    }
    const leadsOn = how !== 'cancel' && how !== 'left';
    // The next page asks what became of it. A customer who isn't led there reads it wherever they are.
    if (!leadsOn || !navigation.isFocused()) pendingRents.follow(orderNo).catch(() => {});
    if (leadsOn) navigation.whenInFront(() => openStatus(orderNo));
  };

  return { isBusy, question, created, hasFailed, forgetFailure: () => setHasFailed(false), pay, end };
}
