import { dataValidator, required } from '../../../core/errors/basicValidators';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { momentAt, type Prize, prizeOf } from './Prize';

/** Stamp, chest or spin that the customer has won. */
export interface StampWin extends Prize {
  /** Id that opens the prize. */
  token: string;
  tokenId?: string;
  status: string;
  wonOn?: string | number;
}

/** Everything that the customer has won in a campaign. */
export interface CampaignWinnings {
  /** Overall state: one of the stamp states, or "NO_WINS". */
  status: string;
  winnings: StampWin[];
  wonRewards: number;
  /** Customer's progress in the campaign, in rupees or number of purchases. */
  totalPurchaseAmount: number;
}

/** States of prizes that the customer has won but not opened. */
const statusType: readonly string[] = ['HIDDEN', 'UNDECLARED'];
export const isUnopened = ({ status }: Pick<StampWin, 'status'>): boolean => statusType.includes(status);

export const winsAt = (path: string, answer: unknown): StampWin[] | undefined =>
  objectsAt(path, answer)?.map((record, place) => ({
    ...prizeOf(record),
    // A prize without a token can't be opened. The index replaces the token, so that the prize still counts and has a
    // unique key.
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
  // A response without any of these fields is invalid. It doesn't mean that the customer has won nothing.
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
