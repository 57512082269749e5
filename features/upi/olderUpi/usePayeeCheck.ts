import { useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { type Hindrance, validateUpiId } from './validateUpiId';

/** Opens the page on which a payee is paid, or says why they can't be. The newest check counts. */
export function usePayeeCheck(navigation: ScreenNavigation) {
  const newest = useRef<object>(undefined);
  const [isChecking, setIsChecking] = useState(false);
  const [hindrance, setHindrance] = useState<Hindrance | null>(null);

  const end = () => {
    newest.current = undefined;
    setIsChecking(false);
  };
  // A customer who comes back may mean somebody else.
  useFocusEffect(() => end);

  const check = async (asked: Parameters<typeof validateUpiId>[0]) => {
    const own = {};
    newest.current = own;
    setIsChecking(true);
    const validation = await validateUpiId(asked);
    if (newest.current !== own) return;
    // Until the other page is in front this one stays busy.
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
