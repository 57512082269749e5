import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { serverTime } from '../../../core/helpers/serverTime';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { IsSame } from '../../../core/requests/createStatusPoller';
import { toast } from '../../../platform/toast';
import { mayPay, type PayAgainQuestion } from '../../../shared/payOnce/mayPay';
import type { PageEnd } from '../../../shared/store/payment/GatewayPage';
import { stateOf } from '../history/RentPayment';
import type { Landlord } from '../landlords/landlords';
import { logRentStep } from '../logRent';
import { type CreatedRent, createRentOrder, type RentOrder } from './createRentOrder';
import { fetchSameRents } from './fetchSameRents';
import { type PendingRent, pendingRents } from './pendingRents';

const pageName = 'RentAmountConfirmation';

/** One order at a time. `amount`: the rent in the field, in rupees. */
export function useRentPayment(landlord: Landlord, amount: number) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [question, show] = useState<PayAgainQuestion | null>(null);
  const [created, setCreated] = useState<CreatedRent | null>(null);
  /** The numbers of those that were made here. */
  const orders = useRef<string[]>([]);
  /** There is no page on which to pay. */
  const [hasFailed, setHasFailed] = useState(false);

  const openStatus = (orderId: string) =>
    navigation.replace('RentPaymentStatusScreen', { orderId, calledFrom: pageName });

  // What was paid before the app's last start is asked for here.
  pendingRents.use(() => false);
  const isOwn = (rent: PendingRent) => {
    if (created) return rent.id === created.orderNo;
    // Somebody who is paying something else by now isn't disturbed.
    const isEarlier = isBusy && (rent.amount !== amount || rent.paidAgain !== undefined);
    return orders.current.includes(rent.id) && !isEarlier;
  };
  // Also after "Cancel": the customer may have paid in another app.
  pendingRents.useEnd(isOwn, (payment, { id }) => {
    // The gateway's page needn't lead back any more.
    if (created) return end('success');
    if (stateOf(payment) !== 'PAYMENT_FAILED') return openStatus(id);
    // What nobody has paid can be paid here. A question about it goes with this news.
    if (question) toast.show(`${question.name}: not paid`, 'long');
  });

  const pay = (consents: Omit<RentOrder, 'id' | 'amount'>) =>
    run(async () => {
      try {
        const isSame: IsSame<PendingRent> = (rent, is) =>
          rent.landlordId === landlord.id && (is === 'open' || (rent.amount ?? amount) === amount);
        if (!(await mayPay(pendingRents, isSame, show, () => fetchSameRents(landlord, amount)))) return;
        const rent = await createRentOrder({ id: landlord.id, amount: String(amount), ...consents });
        const isRefused = 'refusal' in rent;
        logRentStep(pageName, isRefused ? 'OrderIdFailed' : 'OrderIdCreated');
        if (isRefused) return toast.show(rent.refusal, 'long');
        return () => {
          pendingRents.add({ id: rent.orderNo, since: serverTime(), landlordId: landlord.id, amount });
          orders.current.push(rent.orderNo);
          setCreated(rent);
        };
      } catch (error) {
        if (isSessionExpired(error)) return;
        setHasFailed(true);
        toast.show(httpStatusOf(error) ? 'Please try after sometime' : 'Error in Service', 'long');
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
    if (leadsOn) navigation.whenFocused(() => openStatus(orderNo));
  };

  return { isBusy, question, created, hasFailed, forgetFailure: () => setHasFailed(false), pay, end };
}
