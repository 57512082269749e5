import { useEffect, useState } from 'react';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { screenReader } from '../../../platform/screenReader';
import { shell } from '../../../platform/shell';
import type { Onward } from '../../../shared/upi/payment/PaymentRequest';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';

/** As long as it takes to read how the payment ended. */
const CLOSE_DELAY_MS = 3000;

/**
 * Leaves the page by itself, and the app with it for a customer who came from another one. It stays for a customer who
 * does anything here, which the answer tells it, or is on the way to another page of UPI, and for one who listens.
 */
export function useClosing(closes: Onward['closes'], leave: () => void): () => void {
  const [isUsed, setIsUsed] = useState(false);
  const [isListening, setIsListening] = useState(false);
  useEffect(() => void screenReader.isOn().then(setIsListening), []);
  // Android pauses timers in the background: the app would close when the customer opens it again.
  useEffect(() => shell.onAppState((state) => state === 'background' && setIsUsed(true)), []);
  const isOnTheWay = useRupayActivation(({ statusModalState }) => statusModalState !== 'HIDDEN');
  const close = () => {
    if (closes === 'APP') shell.exitApp();
    leave();
  };
  useFocusedTimeout(CLOSE_DELAY_MS, close, Boolean(closes) && !isUsed && !isListening && !isOnTheWay);
  return () => setIsUsed(true);
}
