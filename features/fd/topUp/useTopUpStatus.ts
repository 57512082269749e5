import { useCallback, useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { CreditLimitIncreaseState } from '../../../shared/card/banners/CreditLimitIncreaseState';
import { readCreditLimitIncrease } from '../../../shared/card/banners/readCreditLimitIncrease';
import { notePayment, readTopUpStatus, type TopUpStatus, wayOnFrom } from './topUpStatus';

/** How far the top-up is, for a page that shows it only where no other one says more. */
export function useTopUpStatus(page: Parameters<typeof wayOnFrom>[0]) {
  const navigation = useNavigation();
  const [topUp, setTopUp] = useState<TopUpStatus>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(async () => {
    setHasFailed(false);
    try {
      // A message leads here past the pages that have read the offer.
      if (!CreditLimitIncreaseState.token) await readCreditLimitIncrease();
      const read = await readTopUpStatus();
      notePayment(read);
      const goOn = wayOnFrom(page, read);
      if (goOn) navigation.whenInFront(() => goOn(navigation, read));
      else setTopUp(read);
    } catch (error) {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in fetching Cli status in ${page}, ${error}`);
      setHasFailed(true);
    }
  }, [page, navigation]);
  useEffect(() => {
    load();
  }, [load]);

  return { topUp, hasFailed, load };
}
