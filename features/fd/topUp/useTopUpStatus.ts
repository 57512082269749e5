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

/** Loads the status of the customer's FD top-up. If the status belongs to another page, opens that page. */
export function useTopUpStatus(page: Parameters<typeof wayOnFrom>[0]) {
  const navigation = useNavigation();
  const [topUp, setTopUp] = useState<TopUpStatus>();
  const [hasFailed, setHasFailed] = useState(false);

  // Starts to poll payments that were pending when the app was closed. The return value isn't needed.
  pendingDeposits.useData(() => false);

  // Doesn't refetch a completed FD top-up, because the backend would then return the status of the next top-up.
  const isDone = topUp?.status === 'FD_CREATED';

  async function load(): Promise<void> {
    if (isDone || !navigation.isFocused()) return;
    setHasFailed(false);
    try {
      // Loads the offer to increase the credit limit if it is missing, because a push notification may have opened this
      // page.
      if (!CreditLimitIncreaseState.token) await readCreditLimitIncrease();
      const read = await readTopUpStatus();
      const goOn = wayOnFrom(page, read);
      if (!goOn) setTopUp(read);
      // Only opens the next step if the customer is still on this page. Otherwise the status is loaded again when they
      // return.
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
  // Refetches the status when the customer returns to the app. The old status stays visible meanwhile, because a loader
  // would replace the page and delete what the customer has typed.
  useOnForeground(load);

  return {
    topUp,
    /** Props for `ScreenWithHeader`. */
    state: {
      isLoading: !topUp && !hasFailed,
      isError: hasFailed && !topUp,
      errorConfig: {
        errorTitle: 'We couldn’t load your FD status',
        errorDescription: 'If you have already paid, your money is safe.',
        onRetryPress: load,
      },
    },
  };
}
