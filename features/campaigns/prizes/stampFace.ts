import { getFormattedDate } from '../../../core/helpers/dates';
import { API_URLS } from '../../../core/requests/API_URLS';
import { getMoney } from '../../../ui/money/getMoney';
import { isUnopened, type StampWin } from './campaignWinnings';
import { kindOf, type Prize } from './Prize';

export interface StampFace {
  url: string | undefined;
  /** Content of the prize: a number of reward points, or a text such as the name of a coupon. */
  content: number | string;
  isLocked?: boolean;
  /** True if the customer can open the stamp now. */
  isClaimable?: boolean;
  text?: string;
}

/** Returns true for coupons and physical prizes. The app shows their name instead of a number of points. */
export const isThing = (prize: Prize): boolean => kindOf(prize).shows === 'thing';

export function contentOf(prize: Prize): number | string {
  const { rewards, stampName = 'Your prize' } = prize;
  switch (kindOf(prize).shows) {
    case 'thing':
      return stampName;
    case 'points':
    case null:
      return rewards ?? stampName;
  }
}

/** Returns the content of a stamp as text for screen readers: 250 → "250 points". */
export const screenReaderText = (content: StampFace['content']): string =>
  typeof content === 'number' ? `${getMoney(content, true, true)} points` : content;

/** Returns a sentence that says when the reward points are credited. Returns undefined if `creditOn` is undefined. */
export function creditText(
  creditOn: Prize['creditOn'],
  format: 'DD MMMM YYYY' | 'DD MMMM, YYYY' = 'DD MMMM YYYY',
  isCredited = false,
): string | undefined {
  const day = creditOn && getFormattedDate({ date: creditOn, format });
  return day ? `Points ${isCredited ? 'were' : 'will be'} credited on ${day}` : undefined;
}

/** Returns the texts and the picture for a stamp that the customer has opened just now. */
export const openedFace = (
  prize: Prize,
  creditOn: Prize['creditOn'],
  format?: 'DD MMMM, YYYY',
): StampFace => ({
  url: prize.imageUrl,
  content: contentOf(prize),
  text: isThing(prize) ? prize.stampDesc : creditText(creditOn, format),
});

const reversed: StampFace = {
  url: API_URLS.quorvelExclusiveRewardStampReversed,
  content: 'Reversed',
  isLocked: true,
  text: 'Sorry! looks like your transaction has been reversed by the merchant',
};

const expired: StampFace = {
  url: API_URLS.quorvelExclusiveRewardStampUnclaimed,
  content: 'Expired',
  isLocked: true,
  text: 'Oops! you forgot to claim your stamp in the offer period',
};

export function stampFace(win: StampWin): StampFace {
  if (win.status === 'REVERSED') return reversed;
  if (win.status === 'EXPIRED') return expired;
  if (isUnopened(win))
    return { url: API_URLS.quorvelExclusiveRewardStampHidden, content: 'CLAIM', isClaimable: true };
  return { url: win.imageUrl, content: contentOf(win), text: win.stampDesc };
}
