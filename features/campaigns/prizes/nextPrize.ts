import { type CampaignWinnings, isUnopened } from './campaignWinnings';
import type { Game } from './gameOf';
import type { Attempt } from './openPrize';

/**
 * Next prize that the customer can open, or the reason why there is none. "none": no prizes are left. "too few points":
 * the customer can't pay for another prize.
 */
type Next = Attempt | 'none' | 'too few points';

/**
 * Returns the price of a new prize if the customer can buy one. Returns "too few points" if the customer's balance is
 * too low or unknown (`points` is null).
 */
function buy({ winnings }: CampaignWinnings, { maximumWins, perWinCost }: Game, points: number | null): Next {
  if (winnings.length >= maximumWins) return 'none';
  return perWinCost === 0 || (points !== null && points >= perWinCost)
    ? { cost: perWinCost }
    : 'too few points';
}

/**
 * Returns the prize chest to open next. Chests that the customer has already won are opened before new chests are
 * bought.
 */
export function nextChest(won: CampaignWinnings, game: Game, points: number | null): Next {
  const win = won.winnings.find(isUnopened);
  return win ? { win } : buy(won, game, points);
}

/**
 * Returns the next spin of the slot machine: a new spin for points if the customer can buy one, otherwise a spin that
 * the customer already has.
 */
export function nextSpin(won: CampaignWinnings, game: Game, points: number | null): Next {
  const bought = game.isPointBased ? buy(won, game, points) : 'none';
  const win = won.winnings.find(isUnopened);
  return typeof bought === 'string' && win ? { win } : bought;
}
