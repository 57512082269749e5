import { useRef } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { shell } from '../../../platform/shell';
import type { Onward } from './PaymentRequest';

/** As long as it takes to read how the payment ended. */
const READING_MS = 3000;

/**
 * Leaves the page by itself, and the app with it for whoever came from another one. It stays for whoever touches it:
 * the answer is for that press.
 */
export function useClosing(closes: Onward['closes'], leave: () => void): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stay = () => clearTimeout(timer.current);
  useFocusEffect(() => {
    if (!closes) return;
    timer.current = setTimeout(() => {
      if (closes === 'APP') shell.exitApp();
      leave();
    }, READING_MS);
    return stay;
  });
  return stay;
}
