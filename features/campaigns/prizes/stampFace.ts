import { getFormattedDate } from '../../../core/helpers/dates';
import { API_URLS } from '../../../core/requests/API_URLS';
import { getMoney } from '../../../ui/money/getMoney';
import { isUnopened, type StampWin } from './campaignWinnings';
import { kindOf, type Prize } from './Prize';

/** How a stamp shows. */
export interface StampFace {
  url: string | undefined;
  /** Points, or what there is in their place. */
  content: number | string;
  /** Nothing can be had of it. */
  isLocked?: boolean;
  /** A press opens it. */
  isClaimable?: boolean;
  text?: string;
}

/** A coupon or a thing: it has a name in the place of points, and more to show. */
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

/** The same for a screen reader. */
export const saidOf = (content: StampFace['content']): string =>
  typeof content === 'number' ? `${getMoney(content, true, true)} points` : content;

/** Nothing where no day is known. */
export function creditText(
  creditOn: Prize['creditOn'],
  format: 'DD MMMM YYYY' | 'DD MMMM, YYYY' = 'DD MMMM YYYY',
  isCredited = false,
): string | undefined {
  const day = creditOn && getFormattedDate({ date: creditOn, format });
  return day ? `Points ${isCredited ? 'were' : 'will be'} credited on ${day}` : undefined;
}

/** Of one that was opened just now. */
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
  text: 'Ooops! you forgot to claim your stamp in the offer period',
};

export function stampFace(win: StampWin): StampFace {
  if (win.status === 'REVERSED') return reversed;
  if (win.status === 'EXPIRED') return expired;
  if (isUnopened(win))
    return { url: API_URLS.quorvelExclusiveRewardStampHidden, content: 'CLAIM', isClaimable: true };
  return { url: win.imageUrl, content: contentOf(win), text: win.stampDesc };
}
