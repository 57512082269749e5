import { useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { type Hindrance, validateUpiId } from './validateUpiId';

/**
 * Checks a payee, then opens the payment page or returns the reason why the payee can't be paid. Each new check cancels
 * the previous check.
 */
export function usePayeeCheck(navigation: ScreenNavigation) {
  const newest = useRef<object>(undefined);
  const [isChecking, setIsChecking] = useState(false);
  const [hindrance, setHindrance] = useState<Hindrance | null>(null);

  const end = () => {
    newest.current = undefined;
    setIsChecking(false);
  };
  // Cancels the check of the UPI ID when the customer leaves the page, because they may choose another payee.
  useFocusEffect(() => end);

  const check = async (asked: Parameters<typeof validateUpiId>[0]) => {
    const own = {};
    newest.current = own;
    setIsChecking(true);
    const validation = await validateUpiId(asked);
    if (newest.current !== own) return;
    // `isChecking` stays true until the payment page is open.
    if ('payee' in validation) return navigation.navigate('PayScreen', validation.payee);
    end();
    setHindrance(validation.hindrance);
  };
  const close = () => {
    setHindrance(null);
    if (hindrance === 'TIME_OUT') navigation.navigate('ActivatingUpiId');
  };
  return { isChecking, hindrance, check, close };
}
