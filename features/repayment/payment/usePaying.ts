import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { balances } from '../balances';
import { lastBill } from '../lastBill';
import { JusPayHelper, type Repayment } from './JusPayHelper';
import { outcomeTexts } from './outcomeTexts';
import { type PaymentOrder, pay, type SettledPayment } from './pay';
import { usePaymentSdk } from './usePaymentSdk';

/** The page's own entrance comes first. */
const SDK_AFTER_MS = 600;

/** For who has gone elsewhere meanwhile. What is on show there is from before. */
export function tellElsewhere({ state }: Repayment): void {
  toast.show(outcomeTexts[state] ?? 'Your payment did not go through', 'long');
  lastBill.refresh();
  balances.refresh();
}

/** A page that pays: it has the payment SDK ready, and is locked while a payment runs, its own or an earlier one. */
export function usePaying(navigation: Pick<ScreenNavigation, 'isFocused'>) {
  const stage = usePaymentSdk((state) => state.stage);
  useFocusEffect(() => {
    JusPayHelper.preFetch();
    const timer = setTimeout(JusPayHelper.initiate, SDK_AFTER_MS);
    return () => {
      clearTimeout(timer);
      usePaymentSdk.getState().leave();
    };
  });

  return {
    stage,
    /** Answers a payment of which the company has said what became of it, for the page to go on from. */
    async pay(order: PaymentOrder): Promise<SettledPayment | undefined> {
      const settled = await pay(order);
      if (!settled || settled === 'open') return undefined;
      if (navigation.isFocused()) return settled;
      tellElsewhere(settled.payment);
      return undefined;
    },
  };
}
