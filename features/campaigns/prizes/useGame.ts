import { required } from '../../../core/errors/basicValidators';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { VynButtonTypes } from '../../../ui/buttons/VynButton';
import { campaignWinnings } from './campaignWinnings';
import type { GameKind } from './gameKinds';
import { type Game, gameOf } from './gameOf';
import { openPrize } from './openPrize';
import { usePrizes } from './usePrizes';

/** Returns null if the last request for the balance has failed, because the cached balance may be outdated. */
const pointsNow = () =>
  pointsBalance.hasFailed() ? null : (pointsBalance.getData()?.rewardPointsBalance ?? null);

/**
 * Loads the state of a campaign with prize chests or a slot machine. Uses `given`, the campaign's data from the
 * previous page, until the current data is loaded.
 */
export function useGame(given: Game, { choose, useCampaign, read }: GameKind) {
  const { uid } = given;
  const game = gameOf(useCampaign(uid)) ?? given;
  const prizes = usePrizes(uid);
  const balance = pointsBalance.useData();
  const isExpired = useSessionExpiry((state) => state.isExpired);
  const points = balance.data?.rewardPointsBalance ?? null;
  const { winnings } = prizes;
  const isBusy = prizes.isBusy || balance.isLoading;
  // Without a valid balance, `choose` only returns prizes that cost nothing.
  const spendable = balance.hasFailed ? null : points;
  const next = winnings && choose(winnings, game, spendable);
  const mayOpen = prizes.mayOpen && !balance.isLoading && (spendable !== null || typeof next === 'object');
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
    next,
    /** True if the next prize costs no points. */
    isFree: typeof next === 'object' && (next.win !== undefined || next.cost === 0),
    /**
     * Opens the next prize. Selects the prize again, because the data may have changed since the button was rendered.
     * If `isFree` is true, only opens a prize that costs nothing.
     */
    open(isFree: boolean): void {
      const won = campaignWinnings(uid).getData();
      const chosen = won && choose(won, game, isFree ? null : pointsNow());
      const readCost = async () => required(gameOf(await read(uid)), 'campaign').perWinCost;
      if (typeof chosen === 'object') openPrize({ ...game, readCost }, chosen);
    },
  };
}
