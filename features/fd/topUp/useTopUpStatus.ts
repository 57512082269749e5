import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { CreditLimitIncreaseState } from '../../../shared/fd/CreditLimitIncreaseState';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { pendingDeposits } from '../payment/pendingDeposits';
import { readTopUpStatus, type TopUpStatus, wayOnFrom } from './topUpStatus';

/** How far the top-up is, for a page that shows itself only where no other one says more. */
export function useTopUpStatus(page: Parameters<typeof wayOnFrom>[0]) {
  const navigation = useNavigation();
  const [topUp, setTopUp] = useState<TopUpStatus>();
  const [hasFailed, setHasFailed] = useState(false);

  // What was paid before the app's last start is asked for here, and told.
  pendingDeposits.use(() => false);

  // Of what is done there is nothing new: the backend speaks of the next one from now on.
  const isDone = topUp?.status === 'FD_CREATED';

  async function load(): Promise<void> {
    if (isDone || !navigation.isFocused()) return;
    setHasFailed(false);
    try {
      // A message leads here past the pages that have read the offer.
      if (!CreditLimitIncreaseState.token) await readCreditLimitIncrease();
      const read = await readTopUpStatus();
      const goOn = wayOnFrom(page, read);
      if (!goOn) setTopUp(read);
      // A customer who has left it hears of it on the way back.
      else if (navigation.isFocused()) goOn(navigation, read);
    } catch (error) {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in fetching Cli status in ${page}, ${error}`);
      setHasFailed(true);
    }
  }
  useFocusEffect(() => {
    if (!isDone) setTopUp(undefined);
    load();
  });
  // The page stays in sight meanwhile, with what is typed there.
  useOnForeground(load);

  return {
    topUp,
    /** For the `ScreenWithHeader`. */
    state: {
      isLoading: !topUp && !hasFailed,
      isError: hasFailed && !topUp,
      errorConfig: {
        errorTitle: 'We couldn’t load your progress',
        errorDescription: 'Any money you have paid is safe.',
        onRetryPress: load,
      },
    },
  };
}
