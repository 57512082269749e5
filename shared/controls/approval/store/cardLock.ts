import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import type { SettingOutcome } from '../../../../core/requests/changeSetting';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { CardDetailsList } from '../../../card/details/CardDetailsList';
import { changeLock } from '../../changeCard';
import { capital, nameOf } from '../../questionTexts';
import type { LockResult, UnlockedCard } from './SwipeToPayState';
import { type Store, withOwnExpiry } from './steps';

const setLock = (network: CardNetwork, cardActions: 'LOCK' | 'UNLOCK'): Promise<SettingOutcome> =>
  changeLock(network, cardActions, async () => {
    const card = await new CardDetailsList().getCard(network);
    const { cardHolderToken } = GLOBAL_DATA;
    return withOwnExpiry(card.updateCardStatus({ cardHolderToken, cardActions, hasOwn401: true }));
  });

/** Text for a card that the approval sheet has unlocked and can't lock again. */
export const unlockedText = (network: CardNetwork): string =>
  `${capital(nameOf(network))} isn’t locked. Please lock it in card controls.`;

/** Latest unlock request of the approval sheet for each card. */
const latestUnlocks: Partial<Record<CardNetwork, Promise<SettingOutcome>>> = {};

/** Unlocks the card so that the customer can approve the purchase in the approval sheet. */
export async function unlock({ set }: Pick<Store, 'set'>, network: CardNetwork): Promise<SettingOutcome> {
  const unlocking = setLock(network, 'UNLOCK');
  latestUnlocks[network] = unlocking;
  // Stores the unlock request while it is still pending, because the customer can close the sheet before the response
  // arrives. `lockAgain` then needs this value.
  set(() => ({ unlocked: { network, unlocking } }));
  const outcome = await unlocking;
  // Removes only this request, because the customer may have unlocked another card in the meantime.
  if (outcome.error)
    set(({ unlocked }) => (unlocked?.unlocking === unlocking ? { unlocked: undefined } : {}));
  return outcome;
}

/** Locks a card again. Returns the result for the customer, or undefined if there is nothing to show. */
export async function lockAgain({ network, unlocking }: UnlockedCard): Promise<LockResult | undefined> {
  // Waits for the unlock request to finish. Otherwise the backend could handle the lock before the unlock, and the card
  // would stay unlocked.
  const isStillLocked = Boolean((await unlocking).error);
  // Doesn't lock the card if the customer has meanwhile unlocked it again for another purchase, which they may already
  // have approved.
  if (isStillLocked || latestUnlocks[network] !== unlocking) return undefined;
  const { isInForce, error } = await setLock(network, 'LOCK');
  if (isInForce) return { isLocked: true, text: `${capital(nameOf(network))} is locked again` };
  // If the response was lost, there is no `error`. `changeLock` then shows a message as soon as the result is known.
  return error ? { isLocked: false, text: unlockedText(network) } : undefined;
}
