import { required } from '../../../core/errors/basicValidators';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { VynButtonTypes } from '../../../ui/buttons/VynButton';
import { campaignWinnings } from './campaignWinnings';
import type { GameKind } from './gameKinds';
import { type Game, gameOf } from './gameOf';
import { openPrize } from './openPrize';
import { usePrizes } from './usePrizes';

const pointsNow = () => pointsBalance.getData()?.rewardPointsBalance ?? null;

/** For the page of a game whose prizes can cost points. `given`: as it was when the page opened. */
export function useGame(given: Game, { choose, useCampaign, read }: GameKind) {
  const { uid } = given;
  const game = gameOf(useCampaign(uid)) ?? given;
  const prizes = usePrizes(uid);
  const balance = pointsBalance.use();
  const isExpired = useSessionExpiry((state) => state.isExpired);
  const points = balance.data?.rewardPointsBalance ?? null;
  const { winnings } = prizes;
  const isBusy = prizes.isBusy || balance.isLoading;
  const mayOpen = prizes.mayOpen && points !== null && !balance.isLoading && !balance.hasFailed;
  const { outcome, attempt } = prizes;
  const isUnspent = outcome === 'unopened' && attempt && !attempt.win && attempt.cost > 0;
  return {
    ...prizes,
    game,
    /** What belongs to the news that nothing was opened. */
    note: isUnspent ? 'Your points have not been spent.' : '',
    /** Nothing where they aren't known. */
    points,
    hasFailed: prizes.hasFailed || (balance.hasFailed && !isExpired),
    /** The look of the button that opens the next one. */
    button: isBusy ? VynButtonTypes.LOADING : mayOpen ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE,
    next: winnings && choose(winnings, game, points),
    /** Opens what is next when it is sent, which may be something else than when it was pressed. */
    open(): void {
      const won = campaignWinnings(uid).getData();
      const next = won && choose(won, game, pointsNow());
      const readCost = async () => required(gameOf(await read(uid)), 'campaign').perWinCost;
      if (typeof next === 'object') openPrize({ ...game, readCost }, next);
    },
  };
}
