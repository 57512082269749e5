import { useEffect, useState } from 'react';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';

/**
 * Shows the result of an answered request in a toast. The toast waits until the payment sheet is closed, because it
 * could be mistaken for the result of that payment.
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
