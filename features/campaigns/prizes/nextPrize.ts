import { type CampaignWinnings, isUnopened } from './campaignWinnings';
import type { Game } from './gameOf';
import type { Attempt } from './openPrize';

/** Prize that the next press opens, or the reason why nothing can be opened: "none" if no prizes are left. */
type Next = Attempt | 'none' | 'too few points';

/** Buys a new prize if the customer has enough points. An unknown balance counts as too few points. */
function buy({ winnings }: CampaignWinnings, { maximumWins, perWinCost }: Game, points: number | null): Next {
  if (winnings.length >= maximumWins) return 'none';
  return perWinCost === 0 || (points !== null && points >= perWinCost)
    ? { cost: perWinCost }
    : 'too few points';
}

/** Selects the next chest. Chests that the customer has already won come first. */
export function nextChest(won: CampaignWinnings, game: Game, points: number | null): Next {
  const win = won.winnings.find(isUnopened);
  return win ? { win } : buy(won, game, points);
}

/** Selects the next spin. Spins for points come first; a free spin is used if the points aren't enough. */
export function nextSpin(won: CampaignWinnings, game: Game, points: number | null): Next {
  const bought = game.isPointBased ? buy(won, game, points) : 'none';
  const win = won.winnings.find(isUnopened);
  return typeof bought === 'string' && win ? { win } : bought;
}
