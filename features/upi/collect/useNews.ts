import { useEffect, useState } from 'react';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';

/**
 * Shows in a toast whether a collect or mandate request was approved or declined. While a payment sheet is open, the
 * toast waits, because the customer could mistake the toast for the result of the payment.
 */
export function useNews(navigation: ScreenNavigation) {
  const [news, tell] = useState<string>();
  const isFree = useUpiPayment(({ upiCollectModalState }) => upiCollectModalState === 'DEFAULT');
  useEffect(() => {
    if (!news || !isFree) return;
    navigation.whenFocused(() => {
      toast.show(news, 'long');
      tell(undefined);
    });
  }, [news, isFree, navigation]);
  return tell;
}
