import { useEffect, useState } from 'react';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { screenReader } from '../../../platform/screenReader';
import { shell } from '../../../platform/shell';
import type { Onward } from '../../../shared/upi/payment/PaymentRequest';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';

/** Delay before the page closes, in milliseconds. Long enough to read the result. */
const CLOSE_DELAY_MS = 3000;

/**
 * Closes the page a few seconds after a payment, and also the app if `closes` is "APP". The page stays open for screen
 * reader users, and while another UPI page is loading. Call the returned function when the customer uses the page, so
 * that it stays open.
 */
export function useClosing(closes: Onward['closes'], leave: () => void): () => void {
  const [isUsed, setIsUsed] = useState(false);
  const [isListening, setIsListening] = useState(false);
  useEffect(() => void screenReader.isOn().then(setIsListening), []);
  // Doesn't close the page automatically if the app was in the background. Android pauses timers in the background, so
  // the page would otherwise close as soon as the customer returns.
  useEffect(() => shell.onAppState((state) => state === 'background' && setIsUsed(true)), []);
  const isOnTheWay = useRupayActivation(({ statusModalState }) => statusModalState !== 'HIDDEN');
  const close = () => {
    if (closes === 'APP') shell.exitApp();
    leave();
  };
  useFocusedTimeout(CLOSE_DELAY_MS, close, Boolean(closes) && !isUsed && !isListening && !isOnTheWay);
  return () => setIsUsed(true);
}
