import { useEffect, useRef } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { usePayOnce } from '../../payOnce/usePayOnce';
import { JusPayHelper } from './JusPayHelper';
import { type PaymentOrder, pay } from './pay';
import { pendingRepayments } from './pendingRepayments';
import { usePaymentSdk } from './usePaymentSdk';

/** The page's own entrance comes first. */
const SDK_AFTER_MS = 600;

/**
 * A page that pays: it has the payment SDK ready, and is locked while a payment runs, its own or an earlier one. It shows
 * the `question` in a `PayAgainDialog`.
 */
export function usePaying({ isFocused }: Pick<ScreenNavigation, 'isFocused'>) {
  const stage = usePaymentSdk((state) => state.stage);
  const { askBefore, question } = usePayOnce(pendingRepayments);
  const newestQuestion = useRef(question);
  useEffect(() => {
    newestQuestion.current = question;
  });
  useFocusEffect(() => {
    JusPayHelper.preFetch();
    const timer = setTimeout(JusPayHelper.initiate, SDK_AFTER_MS);
    return () => {
      clearTimeout(timer);
      newestQuestion.current?.answer(false);
      usePaymentSdk.getState().leave();
    };
  });

  return { stage, question, pay: (order: PaymentOrder) => pay(order, { isFocused, askBefore }) };
}
