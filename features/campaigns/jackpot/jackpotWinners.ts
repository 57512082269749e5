import { dataValidator } from '../../../core/errors/basicValidators';
import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { kindOf } from '../prizes/Prize';

/** Somebody who has won something in the game. */
export interface Winner {
  /** Empty where it isn't known who, or what. */
  text: string;
  imageUrl?: string;
  prizeType?: string;
}

function winnerOf(record: Record<string, unknown>): Winner {
  const [prizeType, name] = [textAt('prizeType', record), textAt('name', record)];
  const prize = textAt('additionalData.stampName', record);
  const won =
    kindOf({ prizeType }).shows === 'points' ? `${amountAt('wonRewards', record) ?? ''} points` : prize;
  return {
    text: prizeType && name && prize ? `${name} won ${won}` : '',
    imageUrl: textAt('additionalData.imageUrl', record),
    prizeType,
  };
}

export const jackpotWinners = oncePer((uid: string) =>
  createReading({
    request: () =>
      new APIService(API_URLS.highestSpenders + encodeURIComponent(uid), {
        validator: (answer) => (recordsAt('leaderboard', dataValidator(answer)) ?? []).map(winnerOf),
      }).sendRequest(),
  }),
);
