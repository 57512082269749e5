import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useReturnToApp } from '../../../core/helpers/useReturnToApp';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { CreditLimitIncreaseState } from '../../../shared/fd/CreditLimitIncreaseState';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { readTopUp, type TopUpStatus, wayOnFrom } from './topUpStatus';

/** How far the top-up is, for a page that shows itself only where no other one says more. */
export function useTopUpStatus(page: Parameters<typeof wayOnFrom>[0]) {
  const navigation = useNavigation();
  const [topUp, setTopUp] = useState<TopUpStatus>();
  const [hasFailed, setHasFailed] = useState(false);

  async function load(): Promise<void> {
    // Of what is done there is nothing new: the company speaks of the next one from now on.
    if (topUp?.status === 'FD_CREATED' || !navigation.isFocused()) return;
    setTopUp(undefined);
    setHasFailed(false);
    try {
      // A message leads here past the pages that have read the offer.
      if (!CreditLimitIncreaseState.token) await readCreditLimitIncrease();
      const read = await readTopUp();
      const goOn = wayOnFrom(page, read);
      if (!goOn) setTopUp(read);
      // Who has left it hears of it on the way back.
      else if (navigation.isFocused()) goOn(navigation, read);
    } catch (error) {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in fetching Cli status in ${page}, ${error}`);
      setHasFailed(true);
    }
  }
  useFocusEffect(() => void load());
  useReturnToApp(load);

  return {
    topUp,
    /** For the `TopPage`. */
    state: {
      isLoading: !topUp && !hasFailed,
      isError: hasFailed,
      errorConfig: {
        errorTitle: 'We couldn’t read how far you are',
        errorDescription: 'Whatever you have paid is safe.',
        onRetryPress: load,
      },
    },
  };
}
