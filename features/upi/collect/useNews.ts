import { useEffect, useState } from 'react';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';

/** Tells on the list itself what became of an answer: over a payment it would read as the end of that one. */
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
