/*
 * Takes a rent from the press on the pay button to the gateway's page. `pay` first looks for the
 * same rent among earlier payments, then creates the order, and only then begins the gateway
 * payment with the order's HTML. The shared gateway hook gets `pendingRents`, so the entry passed
 * to `begin` must have the shape that this poller reads.
 */
import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { serverTime } from '../../../core/helpers/serverTime';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { useGatewayOrder } from '../../../shared/store/payment/useGatewayOrder';
import { stateOf } from '../history/RentPayment';
import type { Landlord } from '../landlords/landlords';
import { logRentStep } from '../logRent';
import { createRentOrder, type RentOrder } from './createRentOrder';
import { fetchSameRents } from './fetchSameRents';
import { pendingRents } from './pendingRents';

const pageName = 'RentAmountConfirmation';

/**
 * Lets the customer pay rent on the payment gateway's page, one order at a time. `amount` is the typed rent in rupees.
 */
export function useRentPayment(landlord: Landlord, amount: number) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  /** True if the payment gateway's page couldn't be loaded. */
  const [hasFailed, setHasFailed] = useState(false);
  const { mayPay, begin, ...gateway } = useGatewayOrder({
    kind: 'rent',
    pending: pendingRents,
    // Applies only while the task is running. If the current amount is 5000, a rent of 6000 is in
    // the way, and so is one stored without an amount.
    isInTheWay: (rent) => isBusy && (rent.amount !== amount || rent.paidAgain !== undefined),
    unpaid: (payment) => (stateOf(payment) === 'PAYMENT_FAILED' ? 'not paid' : undefined),
    openOutcome: (orderId) =>
      navigation.replace('RentPaymentStatusScreen', { orderId, calledFrom: pageName }),
  });

  const pay = (consents: Omit<RentOrder, 'id' | 'amount'>) =>
    run(async () => {
      try {
        // An open payment to this landlord matches whatever its amount. Otherwise the amounts must
        // be equal, and a stored rent without an amount counts as equal.
        const goesOn = await mayPay(
          (rent, is) =>
            rent.landlordId === landlord.id && (is === 'open' || (rent.amount ?? amount) === amount),
          () => fetchSameRents(landlord, amount),
        );
        if (!goesOn) return;
        const rent = await createRentOrder({ id: landlord.id, amount: String(amount), ...consents });
        const isRefused = 'refusal' in rent;
        logRentStep(pageName, isRefused ? 'OrderIdFailed' : 'OrderIdCreated');
        // A refusal ends the attempt with the backend's text and leaves `hasFailed` unchanged.
        if (isRefused) return toast.show(rent.refusal, 'long');
        const { orderNo, html } = rent;
        // The order number becomes the `id` by which `pendingRents` fetches the status.
        return () => begin({ id: orderNo, since: serverTime(), landlordId: landlord.id, amount }, html);
      } catch (error) {
        // An expired session shows no toast here and doesn't set `hasFailed`.
        if (isSessionExpired(error)) return;
        setHasFailed(true);
        toast.show(httpStatusOf(error) ? 'Please try after some time' : 'Error in Service', 'long');
        sendErrorToFirebase(`Error in createOrder in ${pageName} ${error}`);
      }
    });

  return { isBusy, ...gateway, hasFailed, forgetFailure: () => setHasFailed(false), pay };
}
