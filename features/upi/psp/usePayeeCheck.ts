import { useState } from 'react';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { type Hindrance, validateUpiId } from './validateUpiId';

/** One payee at a time: opens the page on which they are paid, or says why they can't be. */
export function usePayeeCheck(navigation: ScreenNavigation) {
  const [isChecking, setIsChecking] = useState(false);
  const [hindrance, setHindrance] = useState<Hindrance | null>(null);

  const check = async (asked: Parameters<typeof validateUpiId>[0]) => {
    setIsChecking(true);
    const validation = await validateUpiId(asked);
    setIsChecking(false);
    if (!navigation.isFocused()) return;
    if ('payee' in validation) navigation.navigate('PayScreen', validation.payee);
    else setHindrance(validation.hindrance);
  };
  const close = () => {
    setHindrance(null);
    if (hindrance === 'TIME_OUT') navigation.navigate('ActivatingUpiId');
  };
  return { isChecking, hindrance, check, close };
}
