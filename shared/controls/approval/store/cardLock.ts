import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import type { SettingOutcome } from '../../../../core/requests/changeSetting';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import type { CardDetails } from '../../../card/details/CardDetails';
import { CardDetailsList } from '../../../card/details/CardDetailsList';
import { cardChanges } from '../../../card/details/cardChanges';
import { changeLock, latestUnlocks } from '../../changeCard';
import { capital, nameOf } from '../../questionTexts';
import { unlockedCards } from '../service/unlockedCards';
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

/** Stores on the phone that the approval sheet has unlocked the card. */
export function storeUnlocked(network: CardNetwork): void {
  const card = new CardDetailsList().findCard(network);
  if (card) unlockedCards[network].write({ cardToken: card.cardToken });
}

cardChanges.addListener('status', (changed) => {
  const card = new CardDetailsList().findCard(changed);
  if (!card) return;
  const { network, cardStatus } = card;
  if (cardStatus === 'SUSPENDED') latestUnlocks.delete(network);
  // Without an entry in `latestUnlocks`, the approval sheet doesn't have to lock the card again.
  if (!latestUnlocks.has(network)) unlockedCards[network].remove();
});

/** Unlocks the card so that the customer can approve the purchase in the approval sheet. */
export async function unlock({ set }: Pick<Store, 'set'>, network: CardNetwork): Promise<SettingOutcome> {
  storeUnlocked(network);
  const unlocking = setLock(network, 'UNLOCK');
  latestUnlocks.set(network, unlocking);
  // Stores the unlock request while it is still pending, because the customer can close the sheet before the response
  // arrives. `lockAgain` then needs this value.
  set(() => ({ unlocked: { network, unlocking } }));
  const outcome = await unlocking;
  if (outcome.error) {
    unlockedCards[network].remove();
    // Removes only this request, because the customer may have unlocked another card in the meantime.
    set(({ unlocked }) => (unlocked?.unlocking === unlocking ? { unlocked: undefined } : {}));
  }
  return outcome;
}

/**
 * Restores `unlocked` if the approval sheet has unlocked the card before the customer's last login. `seen` is the id of
 * the purchase that the sheet shows. Does nothing if the customer has already decided on this purchase.
 */
export async function restoreUnlocked(
  { get, set }: Pick<Store, 'get' | 'set'>,
  { network, cardToken, cardStatus }: CardDetails,
  seen: string,
): Promise<void> {
  if (get().unlocked) return;
  // The card is still locked, because the unlock request never reached the backend. Deletes the record. Otherwise, if
  // the customer later unlocks the card in the card controls, the next "Cancel" would lock it.
  if (cardStatus !== 'ACTIVE') return unlockedCards[network].remove();
  const kept = await unlockedCards[network].read().catch(() => null);
  const { isVisible, transactionData, decided } = get();
  const isSame = isVisible && transactionData.acsTransactionId === seen;
  if (kept?.cardToken !== cardToken || !isSame || decided.includes(seen)) return;
  const unlocking = Promise.resolve({ isInForce: true });
  latestUnlocks.set(network, unlocking);
  set(() => ({ unlocked: { network, unlocking } }));
}

/** Locks a card again. Returns the result for the customer, or undefined if there is nothing to show. */
export async function lockAgain({ network, unlocking }: UnlockedCard): Promise<LockResult | undefined> {
  // Waits for the unlock request to finish. Otherwise the backend could handle the lock before the unlock, and the card
  // would stay unlocked.
  const isStillLocked = Boolean((await unlocking).error);
  // Doesn't lock the card if the customer has meanwhile unlocked it again for another purchase, which they may already
  // have approved.
  if (isStillLocked || latestUnlocks.get(network) !== unlocking) return undefined;
  const { isInForce, error } = await setLock(network, 'LOCK');
  // The customer now sees `unlockedText`, so the next login doesn't have to show it again.
  if (isInForce === false) unlockedCards[network].remove();
  if (isInForce) return { isLocked: true, text: `${capital(nameOf(network))} is locked again` };
  // If the response was lost, there is no `error`. `changeLock` then shows a message as soon as the result is known.
  return error ? { isLocked: false, text: unlockedText(network) } : undefined;
}
