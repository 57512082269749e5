import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import type { SettingOutcome } from '../../../../core/requests/changeSetting';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { CardDetailsList } from '../../../card/details/CardDetailsList';
import { changeLock } from '../../changeCard';
import { capital, nameOf } from '../../questionTexts';
import type { LockResult } from './SwipeToPayState';
import { type Store, withOwnExpiry } from './steps';

const setLock = (network: CardNetwork, cardActions: 'LOCK' | 'UNLOCK'): Promise<SettingOutcome> =>
  changeLock(network, cardActions, async () => {
    const card = await new CardDetailsList().getCard(network);
    const { cardHolderToken } = GLOBAL_DATA;
    return withOwnExpiry(card.updateCardStatus({ cardHolderToken, cardActions, hasOwn401: true }));
  });

/** Unlocks the card for the purchase that the sheet shows. */
export async function unlock({ set }: Pick<Store, 'set'>, network: CardNetwork): Promise<SettingOutcome> {
  const unlocking = setLock(network, 'UNLOCK');
  // Stored before the response arrives, because the customer can close the sheet while the request is pending.
  set(() => ({ unlocked: { network, unlocking } }));
  const outcome = await unlocking;
  if (outcome.error) set(() => ({ unlocked: undefined }));
  return outcome;
}

/**
 * Locks the card again if the sheet has unlocked the card and the customer doesn't make the purchase. Returns undefined
 * if the sheet has no result to show.
 */
export async function lockAgain({ get, set }: Pick<Store, 'get' | 'set'>): Promise<LockResult | undefined> {
  const { unlocked } = get();
  if (!unlocked) return undefined;
  set(() => ({ unlocked: undefined }));
  const { network, unlocking } = unlocked;
  // Waits for the unlock request first, because the backend could handle two pending requests in reverse order and
  // leave the card unlocked.
  const isStillLocked = Boolean((await unlocking).error);
  // The customer may have opened the sheet again and unlocked the card for a purchase.
  if (isStillLocked || get().unlocked) return undefined;
  const { isInForce, error } = await setLock(network, 'LOCK');
  const card = capital(nameOf(network));
  if (isInForce) return { isLocked: true, text: `${card} is locked again` };
  // Without an error the result isn't known yet, and `changeLock` shows it later.
  return error
    ? { isLocked: false, text: `${card} isn’t locked. Please lock it in card controls.` }
    : undefined;
}
