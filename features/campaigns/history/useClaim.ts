import { useEffect, useState } from 'react';
import { useIsPending } from '../../../core/requests/sendOnce';
import type { StampWin } from '../prizes/campaignWinnings';
import {
  clearFailure,
  closePrize,
  openingIn,
  openPrize,
  refreshPrizes,
  useOpenings,
} from '../prizes/openPrize';
import { openedFace } from '../prizes/stampFace';

/** Lets the customer open stamps from different campaigns, one stamp at a time. */
export function useClaim() {
  const openings = useOpenings();
  const [claimed, setClaimed] = useState<StampWin>();
  const uid = claimed?.campaignUid ?? '';
  const opening = openings[uid];
  const isPending = useIsPending(openingIn(uid));
  useEffect(() => () => closePrize(uid), [uid]);
  const result = claimed && opening?.result;
  return {
    /** Token of the stamp that is being opened. Undefined if no stamp is being opened. */
    token: opening?.isRunning || isPending ? claimed?.token : undefined,
    mayClaim: !isPending && Object.values(openings).every((each) => !each?.isRunning),
    /** Content of the stamp that was opened last. Null after the customer has closed the stamp. */
    face:
      result?.is === 'opened' ? openedFace(result.prize, result.prize.creditOn ?? claimed?.creditOn) : null,
    hasFailed: result?.is === 'unopened',
    claim(win: StampWin) {
      setClaimed(win);
      openPrize({ uid: win.campaignUid ?? '', name: win.campaignName }, { win, tokenId: win.token });
    },
    async retry() {
      await refreshPrizes(uid);
      clearFailure(uid);
    },
    close: () => closePrize(uid),
  };
}
