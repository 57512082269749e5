import { useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import type { PayAgainQuestion } from '../../payOnce/mayPay';
import { JusPayHelper } from './JusPayHelper';
import { type PaymentOrder, pay } from './pay';
import { usePaymentSdk } from './usePaymentSdk';

/** The page's own entrance comes first. */
const SDK_AFTER_MS = 600;

/**
 * A page that pays: it has the payment SDK ready, and is locked while a payment runs, its own or an earlier one. It shows
 * the `question` in a `PayAgainDialog`.
 */
export function usePaying({ isFocused }: Pick<ScreenNavigation, 'isFocused'>) {
  const stage = usePaymentSdk((state) => state.stage);
  const [question, setQuestion] = useState<PayAgainQuestion | null>(null);
  const asked = useRef<PayAgainQuestion | null>(null);

  const show = (next: PayAgainQuestion | null) => {
    // The page was left before the company had answered.
    if (next && usePaymentSdk.getState().stage !== 'preparing') return next.answer(false);
    asked.current = next;
    setQuestion(next);
  };
  useFocusEffect(() => {
    JusPayHelper.preFetch();
    const timer = setTimeout(JusPayHelper.initiate, SDK_AFTER_MS);
    return () => {
      clearTimeout(timer);
      asked.current?.answer(false);
      usePaymentSdk.getState().leave();
    };
  });

  return { stage, question, pay: (order: PaymentOrder) => pay(order, { isFocused, show }) };
}
