import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { pendingRents } from '../payment/pendingRents';
import type { RentPayment } from './RentPayment';
import { getPaymentStatus, rentPayments } from './rentPayments';

/** Loads the status of a rent payment. For a payment that was just made, polls the status until the result is known. */
export function useRentStatus(orderId: string) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [payment, setPayment] = useState<RentPayment | null>(null);
  const [hasFailed, setHasFailed] = useState(false);

  const ask = () =>
    run(async () => {
      setHasFailed(false);
      try {
        const followed = await pendingRents.follow(orderId, navigation.isFocused);
        setPayment(followed ?? (await getPaymentStatus(orderId)));
        // Invalidates the rent history, because it may contain an older status of this payment.
        rentPayments.invalidate();
      } catch (error) {
        if (isSessionExpired(error)) return;
        setHasFailed(true);
        sendErrorToFirebase(`Error in getPaymentStatus in RentPaymentStatusScreen ${error}`);
      }
    });
  useEffect(() => void ask(), []);
  pendingRents.useResult(
    ({ id }) => id === orderId,
    (known) => {
      setPayment(known);
      setHasFailed(false);
    },
  );

  return { payment, isBusy, hasFailed, ask };
}
