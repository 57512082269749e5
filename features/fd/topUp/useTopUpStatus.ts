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

/** Loads the status of the top-up, and opens another page if that page fits the status better. */
export function useTopUpStatus(page: Parameters<typeof wayOnFrom>[0]) {
  const navigation = useNavigation();
  const [topUp, setTopUp] = useState<TopUpStatus>();
  const [hasFailed, setHasFailed] = useState(false);

  // Fetches the status of payments from before the last start of the app, and announces their results.
  pendingDeposits.use(() => false);

  // A completed top-up isn't refetched, because the backend would return the status of the next top-up.
  const isDone = topUp?.status === 'FD_CREATED';

  async function load(): Promise<void> {
    if (isDone || !navigation.isFocused()) return;
    setHasFailed(false);
    try {
      // A push notification may open this page before the offer is loaded.
      if (!CreditLimitIncreaseState.token) await readCreditLimitIncrease();
      const read = await readTopUpStatus();
      const goOn = wayOnFrom(page, read);
      if (!goOn) setTopUp(read);
      // If the customer has left the page, the status is loaded again when they return.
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
  // Refetches without the loading state, so that the page keeps what the customer has typed.
  useOnForeground(load);

  return {
    topUp,
    /** Props of `ScreenWithHeader`. */
    state: {
      isLoading: !topUp && !hasFailed,
      isError: hasFailed && !topUp,
      errorConfig: {
        errorTitle: 'We couldn’t load your FD status',
        errorDescription: 'Any money you have paid is safe.',
        onRetryPress: load,
      },
    },
  };
}
