import { dataValidator, required } from '../../../core/errors/basicValidators';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { momentAt, type Prize, prizeOf } from './Prize';

/** Stamp, prize chest or spin that the customer has won. It may still be unopened. */
export interface StampWin extends Prize {
  /** Id that the backend needs to open the prize. */
  token: string;
  tokenId?: string;
  status: string;
  wonOn?: string | number;
}

export interface CampaignWinnings {
  /** Status of all prizes together: one of the stamp statuses, or "NO_WINS" if the customer has won nothing. */
  status: string;
  winnings: StampWin[];
  wonRewards: number;
  /** Customer's progress in the campaign: the amount spent in rupees, or the number of purchases. */
  totalPurchaseAmount: number;
}

/** Statuses of prizes that the customer has won but not opened yet. */
const statusType: readonly string[] = ['HIDDEN', 'UNDECLARED'];
export const isUnopened = ({ status }: Pick<StampWin, 'status'>): boolean => statusType.includes(status);

export const winsAt = (path: string, answer: unknown): StampWin[] | undefined =>
  objectsAt(path, answer)?.map((record, place) => ({
    ...prizeOf(record),
    // A prize without a token can't be opened, but it still counts as won. The index replaces the token, so that each
    // prize has a unique key.
    token: idAt('token', record) ?? `#${place}`,
    tokenId: idAt('tokenId', record),
    status: stringAt('status', record) ?? '',
    wonOn: momentAt('wonOn', record),
  }));

function winningsValidator(answer: unknown): CampaignWinnings {
  const record = dataValidator(answer);
  const winnings = winsAt('winnings', record);
  const status = stringAt('status', record);
  const wonRewards = amountAt('wonRewards', record);
  // A valid response has at least one of these three fields. Without this check, an invalid response would look like
  // "no prizes".
  required(winnings ?? status ?? wonRewards, 'winnings');
  return {
    status: status ?? '',
    winnings: winnings ?? [],
    wonRewards: wonRewards ?? 0,
    totalPurchaseAmount: amountAt('totalPurchaseAmount', record) ?? 0,
  };
}

export const campaignWinnings = memoize((uid: string) =>
  createQuery({
    request: () =>
      new APIService(`${API_URLS.revTrans}/${encodeURIComponent(uid)}/winner`, {
        validator: winningsValidator,
      }).sendRequest(),
  }),
);
