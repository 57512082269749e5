import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useGoOnAfter } from '../../../core/navigation/useGoOnAfter';
import { useTask } from '../../../core/navigation/useTask';
import type { RentPayment } from './RentPayment';
import { getPaymentStatus, rentPayments } from './rentPayments';

/** The company books what the gateway tells it. */
const DELAY = 5000;

/** How a rent stands. It is asked once by itself, and then whenever the customer wants to know. */
export function useRentStatus(orderId: string, onFirst: () => void) {
  const { isBusy, run } = useTask();
  const [payment, setPayment] = useState<RentPayment | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [wasAsked, setWasAsked] = useState(false);

  const ask = () =>
    run(async () => {
      setHasFailed(false);
      try {
        setPayment(await getPaymentStatus(orderId));
        // The list may say something older.
        rentPayments.markOld();
      } catch (error) {
        if (isSessionExpired(error)) return;
        setHasFailed(true);
        sendErrorToFirebase(`Error in getPaymentStatus in RentPaymentStatusScreen ${error}`);
      }
    });

  const askFirst = () => {
    setWasAsked(true);
    ask();
    onFirst();
  };
  useGoOnAfter(DELAY, askFirst, !wasAsked);
  return { payment, isBusy, hasFailed, ask };
}
