import { dataValidator, required } from '../../../core/errors/basicValidators';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { momentAt, type Prize, prizeOf } from './Prize';

/** A stamp, a chest or a spin that was won. */
export interface StampWin extends Prize {
  /** What opens it. */
  token: string;
  tokenId?: string;
  status: string;
  wonOn?: string | number;
}

/** What the customer has won in a campaign. */
export interface CampaignWinnings {
  /** The state of it all: that of a stamp, or NO_WINS. */
  status: string;
  winnings: StampWin[];
  wonRewards: number;
  /** Rupees or purchases so far. */
  totalPurchaseAmount: number;
}

/** Won, and not opened yet. */
const statusType: readonly string[] = ['HIDDEN', 'UNDECLARED'];
export const isUnopened = ({ status }: Pick<StampWin, 'status'>): boolean => statusType.includes(status);

export const winsAt = (path: string, answer: unknown): StampWin[] | undefined =>
  objectsAt(path, answer)?.map((record, place) => ({
    ...prizeOf(record),
    // One without a token can't be opened, but counts, and can be told from others.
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
  // What says nothing at all doesn't say that nothing was won.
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
