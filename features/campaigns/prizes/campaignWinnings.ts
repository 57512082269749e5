import { dataValidator, needed } from '../../../core/errors/basicValidators';
import { idAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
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
  recordsAt(path, answer)?.map((record, place) => ({
    ...prizeOf(record),
    // One without a token can't be opened, but counts, and can be told from others.
    token: idAt('token', record) ?? `#${place}`,
    tokenId: idAt('tokenId', record),
    status: textAt('status', record) ?? '',
    wonOn: momentAt('wonOn', record),
  }));

function winningsValidator(answer: unknown): CampaignWinnings {
  const record = dataValidator(answer);
  const winnings = winsAt('winnings', record);
  const status = textAt('status', record);
  const wonRewards = amountAt('wonRewards', record);
  // What says nothing at all doesn't say that nothing was won.
  needed(winnings ?? status ?? wonRewards, 'winnings');
  return {
    status: status ?? '',
    winnings: winnings ?? [],
    wonRewards: wonRewards ?? 0,
    totalPurchaseAmount: amountAt('totalPurchaseAmount', record) ?? 0,
  };
}

export const campaignWinnings = oncePer((uid: string) =>
  createReading({
    request: () =>
      new APIService(`${API_URLS.revTrans}/${encodeURIComponent(uid)}/winner`, {
        validator: winningsValidator,
      }).sendRequest(),
  }),
);
