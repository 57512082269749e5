import { useEffect, useState } from 'react';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';

/**
 * Shows in a toast whether a collect or mandate request was approved or declined. The toast waits until the payment
 * sheet is closed, because the customer could mistake it for the result of that payment.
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
