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
  /** Of this time that the page is in front. What was asked before a customer left it doesn't come back. */
  const visit = useRef<{ asked?: PayAgainQuestion | null }>({});

  useFocusEffect(() => {
    JusPayHelper.preFetch();
    const timer = setTimeout(JusPayHelper.initiate, SDK_AFTER_MS);
    return () => {
      clearTimeout(timer);
      const { asked } = visit.current;
      visit.current = {};
      setQuestion(null);
      asked?.answer(false);
      usePaymentSdk.getState().leave();
    };
  });

  const payOnce = (order: PaymentOrder) => {
    const own = visit.current;
    const show = (next: PayAgainQuestion | null) => {
      if (own !== visit.current) return next?.answer(false);
      own.asked = next;
      setQuestion(next);
    };
    return pay(order, { isFocused, show });
  };
  return { stage, question, pay: payOnce };
}
