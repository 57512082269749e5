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

/**
 * Loads the state of a campaign with prize chests or a slot machine. Uses `given`, the campaign's data from the
 * previous page, until the current data is loaded.
 */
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
    /** Sentence that is added to the error page if a prize couldn't be opened. */
    note: isUnspent ? 'Your points were not used.' : '',
    /** Customer's reward points. Null if the balance is unknown. */
    points,
    hasFailed: prizes.hasFailed || (balance.hasFailed && !isExpired),
    /** State of the button that opens the next prize: active, inactive or loading. */
    button: isBusy ? VynButtonTypes.LOADING : mayOpen ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE,
    next: winnings && choose(winnings, game, points),
    /**
     * Opens the next prize. Selects the prize again, because the data may have changed since the button was rendered.
     */
    open(): void {
      const won = campaignWinnings(uid).getData();
      const next = won && choose(won, game, pointsNow());
      const readCost = async () => required(gameOf(await read(uid)), 'campaign').perWinCost;
      if (typeof next === 'object') openPrize({ ...game, readCost }, next);
    },
  };
}
