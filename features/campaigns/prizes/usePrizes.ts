import { useEffect } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useIsPending } from '../../../core/requests/sendOnce';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { campaignWinnings } from './campaignWinnings';
import { closePrize, forgetFailure, openingIn, refreshPrizes, useOpenings } from './openPrize';

/** Loads the customer's prizes in a campaign, and the state of the prize that is being opened. */
export function usePrizes(uid: string) {
  const winnings = campaignWinnings(uid);
  const { data, isLoading, hasFailed } = winnings.use();
  const opening = useOpenings((openings) => openings[uid]);
  const isPending = useIsPending(openingIn(uid));
  const isExpired = useSessionExpiry((state) => state.isExpired);
  const refresh = () => {
    // Refetches both, because a purchase may have earned a prize or points since.
    winnings.invalidate();
    pointsBalance.invalidate();
    return refreshPrizes(uid);
  };
  useFocusEffect(() => void refresh());
  useEffect(() => {
    // Removes the error of an attempt from before this page was opened.
    forgetFailure(uid);
    return () => closePrize(uid);
  }, [uid]);

  const { result, isRunning = false } = opening ?? {};
  return {
    winnings: data,
    /** True if the last fetch failed. `winnings` may still contain older data. */
    hasFailed: hasFailed && !isExpired,
    /** Result of the last attempt, until the customer closes it. */
    outcome: result?.is,
    /** True if the page can only show an error. */
    isError: result?.is === 'unopened' || (!data && hasFailed && !isExpired),
    /** Prize that was opened just now, until the customer closes it. */
    prize: result?.is === 'opened' ? result.prize : null,
    attempt: opening?.attempt,
    isOpening: isRunning && !result,
    /** True if the result of the last attempt is still unknown. */
    isChecking: isPending && !isRunning,
    /** True while a prize is being opened or data is loading. The next prize can be opened soon. */
    isBusy: isRunning || (isLoading && !isPending),
    /** True if the next prize can be opened: no attempt is pending and the data is up to date. */
    mayOpen: !isRunning && !isPending && data !== undefined && !isLoading && !hasFailed,
    async retry() {
      closePrize(uid);
      await refresh();
      forgetFailure(uid);
    },
    close: () => closePrize(uid),
  };
}
