import { useEffect } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useIsPending } from '../../../core/requests/sendOnce';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { campaignWinnings } from './campaignWinnings';
import { clearFailure, closePrize, openingIn, refreshPrizes, useOpenings } from './openPrize';

/** Loads the prizes that the customer has won in a campaign, and the state of the prize that is being opened. */
export function usePrizes(uid: string) {
  const winnings = campaignWinnings(uid);
  const { data, isLoading, hasFailed } = winnings.useData();
  const opening = useOpenings((openings) => openings[uid]);
  const isPending = useIsPending(openingIn(uid));
  const isExpired = useSessionExpiry((state) => state.isExpired);
  const refresh = () => {
    // Refetches the prizes and the reward points, because a new purchase may have earned either of them.
    winnings.invalidate();
    pointsBalance.invalidate();
    return refreshPrizes(uid);
  };
  useFocusEffect(() => void refresh());
  useEffect(() => {
    // Removes an old error message when the page opens.
    clearFailure(uid);
    return () => closePrize(uid);
  }, [uid]);

  const { result, isRunning = false } = opening ?? {};
  return {
    winnings: data,
    /** True if the last fetch failed. `winnings` may still contain older data. */
    hasFailed: hasFailed && !isExpired,
    /** Result of the last attempt to open a prize. Undefined after the customer has closed the prize. */
    outcome: result?.is,
    isError: result?.is === 'unopened' || (!data && hasFailed && !isExpired),
    /** Prize that the customer has opened just now. Null after the customer has closed the prize. */
    prize: result?.is === 'opened' ? result.prize : null,
    attempt: opening?.attempt,
    isOpening: isRunning && !result,
    /** True if it is still unknown whether the last attempt has opened a prize. */
    isChecking: isPending && !isRunning,
    /** True while a prize is being opened or data is loading. The button then shows a spinner. */
    isBusy: isRunning || (isLoading && !isPending),
    /**
     * True if the customer can open the next prize. False while another prize is being opened, and until the data is up
     * to date.
     */
    mayOpen: !isRunning && !isPending && data !== undefined && !isLoading && !hasFailed,
    async retry() {
      closePrize(uid);
      await refresh();
      clearFailure(uid);
    },
    close: () => closePrize(uid),
  };
}
