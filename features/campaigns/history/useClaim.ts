import { useEffect, useState } from 'react';
import type { StampWin } from '../prizes/campaignWinnings';
import {
  closePrize,
  forgetFailure,
  mayOpen,
  openPrize,
  refreshPrizes,
  useOpenings,
} from '../prizes/openPrize';
import { openedFace } from '../prizes/stampFace';

/** Opens stamps of any campaign, one at a time. */
export function useClaim() {
  const openings = useOpenings();
  const [claimed, setClaimed] = useState<StampWin>();
  const uid = claimed?.campaignUid ?? '';
  const opening = openings[uid];
  useEffect(() => () => closePrize(uid), [uid]);
  const result = claimed && opening?.result;
  return {
    /** Which one is on its way. */
    token: opening?.isRunning ? claimed?.token : undefined,
    mayClaim: Object.values(openings).every(mayOpen),
    /** What was in it, until that is closed. */
    face:
      result?.is === 'opened' ? openedFace(result.prize, result.prize.creditOn ?? claimed?.creditOn) : null,
    hasFailed: result !== undefined && result.is !== 'opened',
    claim(win: StampWin) {
      setClaimed(win);
      openPrize(win.campaignUid ?? '', { win, tokenId: win.token });
    },
    async retry() {
      await refreshPrizes(uid);
      forgetFailure(uid);
    },
    close: () => closePrize(uid),
  };
}
