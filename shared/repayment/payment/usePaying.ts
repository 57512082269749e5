import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { JusPayHelper } from './JusPayHelper';
import { outcomeTexts } from './outcomeTexts';
import { type PaymentOrder, pay, type SettledPayment } from './pay';
import { refreshBill } from './refreshBill';
import { usePaymentSdk } from './usePaymentSdk';

/** The page's own entrance comes first. */
const SDK_AFTER_MS = 600;

function tellElsewhere(settled: SettledPayment | 'open'): void {
  // Who paid has read already that nobody can say yet.
  if (settled !== 'open') toast.show(outcomeTexts[settled.payment.state], 'long');
  refreshBill();
}

/** One payment from a page. Who has gone elsewhere by its end learns there what came of it. */
export async function payFrom(
  navigation: Pick<ScreenNavigation, 'isFocused'>,
  order: PaymentOrder,
): ReturnType<typeof pay> {
  const settled = await pay(order);
  if (settled && !navigation.isFocused()) tellElsewhere(settled);
  return settled;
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

  return { stage, pay: (order: PaymentOrder) => payFrom(navigation, order) };
}
