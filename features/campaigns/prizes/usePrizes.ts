import { useEffect } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useUnanswered } from '../../../core/requests/sendOnce';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { campaignWinnings } from './campaignWinnings';
import { closePrize, forgetFailure, openingIn, refreshPrizes, useOpenings } from './openPrize';

/** For the page of one campaign: what the customer has won there, and what is being opened. */
export function usePrizes(uid: string) {
  const winnings = campaignWinnings(uid);
  const { data, isLoading, hasFailed } = winnings.use();
  const opening = useOpenings((openings) => openings[uid]);
  const isUnanswered = useUnanswered(openingIn(uid));
  const isExpired = useSessionExpiry((state) => state.isExpired);
  const refresh = () => {
    // A purchase may have won something since, or brought points.
    winnings.invalidate();
    pointsBalance.invalidate();
    return refreshPrizes(uid);
  };
  useFocusEffect(() => void refresh());
  useEffect(() => {
    // One from before this page was opened.
    forgetFailure(uid);
    return () => closePrize(uid);
  }, [uid]);

  const { result, isRunning = false } = opening ?? {};
  return {
    winnings: data,
    /** The list couldn't be read, while something may still be known from before. */
    hasFailed: hasFailed && !isExpired,
    /** What came of the last press, until that is closed. */
    outcome: result?.is,
    /** Only the page that says so can follow. */
    isError: result?.is === 'unopened' || (!data && hasFailed && !isExpired),
    /** What has just been opened, until it is closed. */
    prize: result?.is === 'opened' ? result.prize : null,
    attempt: opening?.attempt,
    /** The prize is on its way. */
    isOpening: isRunning && !result,
    /** Nobody knows yet what became of the last one. */
    isChecking: isUnanswered && !isRunning,
    /** Something is on its way, or is being asked for: soon the next one may be opened. */
    isBusy: isRunning || (isLoading && !isUnanswered),
    /** Nothing else is on its way, and what is there to open is known as it is now. */
    mayOpen: !isRunning && !isUnanswered && data !== undefined && !isLoading && !hasFailed,
    async retry() {
      closePrize(uid);
      await refresh();
      forgetFailure(uid);
    },
    close: () => closePrize(uid),
  };
}
