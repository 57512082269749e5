import { useState } from 'react';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { type Hindrance, validateUpiId } from './validateUpiId';

/** One payee at a time: opens the page on which they are paid, or says why they can't be. */
export function usePayeeCheck(navigation: ScreenNavigation) {
  const { isBusy, run } = useTask();
  const [hindrance, setHindrance] = useState<Hindrance | null>(null);

  const check = (asked: Parameters<typeof validateUpiId>[0]) =>
    run(async () => {
      const validation = await validateUpiId(asked);
      if (!navigation.isFocused()) return;
      if ('payee' in validation) return () => navigation.navigate('PayScreen', validation.payee);
      setHindrance(validation.hindrance);
    });
  const close = () => {
    setHindrance(null);
    if (hindrance === 'TIME_OUT') navigation.navigate('ActivatingUpiId');
  };
  return { isChecking: isBusy, hindrance, check, close };
}
