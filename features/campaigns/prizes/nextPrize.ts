import { type CampaignWinnings, isUnopened } from './campaignWinnings';
import type { Game } from './gameOf';
import type { Attempt } from './openPrize';

/** What the next press opens. `none`: there is nothing left. */
type Next = Attempt | 'none' | 'too few points';

/** One that is bought. Where the points aren't known nobody can say that they suffice. */
function buy({ winnings }: CampaignWinnings, { maximumWins, perWinCost }: Game, points: number | null): Next {
  if (winnings.length >= maximumWins) return 'none';
  return perWinCost === 0 || (points !== null && points >= perWinCost)
    ? { cost: perWinCost }
    : 'too few points';
}

/** Chests that are there already come first. */
export function nextChest(won: CampaignWinnings, game: Game, points: number | null): Next {
  const win = won.winnings.find(isUnopened);
  return win ? { win } : buy(won, game, points);
}

/** Spins for points come first; who has too few points plays with a free one. */
export function nextSpin(won: CampaignWinnings, game: Game, points: number | null): Next {
  const bought = game.isPointBased ? buy(won, game, points) : 'none';
  const win = won.winnings.find(isUnopened);
  return typeof bought === 'string' && win ? { win } : bought;
}
