/*
 * Loads a leaderboard and turns its records into sentences, pictures and prize types for display.
 * `jackpotWinners` creates the query for a `uid`; its validator first passes the answer through
 * `dataValidator` and then maps each record with `winnerOf`. If no `leaderboard` list is found,
 * the result is an empty array.
 */
import { dataValidator } from '../../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { kindOf } from '../prizes/Prize';

export interface Winner {
  /** Sentence about the winner and the prize. "" if the winner or the prize is unknown. */
  text: string;
  imageUrl?: string;
  prizeType?: string;
}

function winnerOf(record: Record<string, unknown>): Winner {
  const [prizeType, name] = [stringAt('prizeType', record), stringAt('name', record)];
  const prize = stringAt('additionalData.stampName', record);
  // Points are named by their amount, as in "N won 50 points"; other kinds by the stamp name.
  const won =
    kindOf({ prizeType }).shows === 'points' ? `${amountAt('wonRewards', record) ?? ''} points` : prize;
  return {
    text: prizeType && name && prize ? `${name} won ${won}` : '',
    imageUrl: stringAt('additionalData.imageUrl', record),
    prizeType,
  };
}

/**
 * Memoized so that repeated calls with the same `uid` can share one query.
 */
export const jackpotWinners = memoize((uid: string) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.highestSpenders + encodeURIComponent(uid), {
        validator: (answer) => (objectsAt('leaderboard', dataValidator(answer)) ?? []).map(winnerOf),
      }).sendRequest(),
  }),
);
