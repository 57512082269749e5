import { useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import type { PayAgainQuestion } from '../../payOnce/mayPay';
import { JusPayHelper } from './JusPayHelper';
import { type PaymentOrder, pay } from './pay';
import { usePaymentSdk } from './usePaymentSdk';

/** Delay before the payment SDK starts, so that the page's opening animation runs smoothly. */
const SDK_START_DELAY_MS = 600;

/**
 * Prepares a page for payments: starts the payment SDK and returns the function `pay`. `stage` is null unless a payment
 * is running. Also render a `PayAgainDialog` with the returned `question`, because `pay` may ask the customer to
 * confirm a second payment.
 */
export function usePaying({ isFocused }: Pick<ScreenNavigation, 'isFocused'>) {
  const stage = usePaymentSdk((state) => state.stage);
  const [question, setQuestion] = useState<PayAgainQuestion | null>(null);
  /**
   * Current visit to the page. `asked` is the open question about a second payment. When the customer leaves the page,
   * all questions of this visit are answered with "no".
   */
  const visit = useRef<{ asked?: PayAgainQuestion | null }>({});

  useFocusEffect(() => {
    JusPayHelper.preFetch();
    const timer = setTimeout(JusPayHelper.initiate, SDK_START_DELAY_MS);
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
