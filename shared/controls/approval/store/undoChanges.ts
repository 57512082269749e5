import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import { pause } from '../../../../core/requests/timing';
import { onSessionEnd } from '../../../../core/session/endSession';
import { toast } from '../../../../platform/toast';
import { CardDetails } from '../../../card/details/CardDetails';
import { unlockedCards } from '../service/unlockedCards';
import { lockAgain, storeUnlocked } from './cardLock';
import { switchOffAgain } from './purchaseControls';
import type { BlockedControls, StepData } from './SwipeToPayState';
import type { Store } from './steps';

/** Results for the customer. Empty if there is nothing to show. */
export type Undone = Pick<StepData['TRANSACTION_STATUS'], 'lock' | 'controls'>;

type Changes = Pick<BlockedControls, 'unlocked' | 'switchedOn'>;

/** Returns the network of the card to which `changes` belong. All changes in the store belong to one card. */
export const changedCard = ({ unlocked, switchedOn }: Changes): CardNetwork | undefined =>
  unlocked?.network ?? switchedOn[0]?.card.network;

/** Latest call of `undo` for each card. */
const undoing = new Map<CardNetwork, { changes: Changes; undone: Promise<Undone> }>();
onSessionEnd(() => undoing.clear());

/** Maximum time in milliseconds for which the approval sheet waits until the changes for a purchase are undone. */
export const MAX_WAIT_MS = 5000;

/**
 * Waits until the card is locked again and its controls are off again, if this is still running. Otherwise the approval
 * sheet would show that the card can pay, and the next purchase would be declined.
 */
export const untilUndone = (network: CardNetwork): Promise<unknown> =>
  Promise.race([finishUndoing(network), pause(MAX_WAIT_MS)]);

/**
 * Waits for the latest call of `undo`. If a response was lost, undoes the changes again now. Otherwise the app would
 * repeat the lost request later and lock the card while the customer approves the next purchase.
 *
 * A change without a result doesn't always mean that a response was lost: maybe nothing had to be undone. The second
 * call of `undo` then sends no request either.
 */
async function finishUndoing(network: CardNetwork): Promise<void> {
  const latest = undoing.get(network);
  if (!latest) return;
  const { changes, undone } = latest;
  const { lock, controls = [] } = await undone;
  const isUnclear = (changes.unlocked && !lock) || controls.length < changes.switchedOn.length;
  if (isUnclear) await undo(changes);
}

async function lockAndSwitchOff({ unlocked, switchedOn }: Changes): Promise<Undone> {
  const [lock, results] = await Promise.all([
    unlocked && lockAgain(unlocked),
    Promise.all(switchedOn.map(switchOffAgain)),
  ]);
  const controls = results.filter((result) => result !== undefined);
  return { lock, controls: controls.length > 0 ? controls : undefined };
}

function undo(changes: Changes): Promise<Undone> {
  const undone = lockAndSwitchOff(changes);
  const network = changedCard(changes);
  if (network) undoing.set(network, { changes, undone });
  return undone;
}

/**
 * Locks the card and switches off its controls again if the approval sheet has changed them for a purchase, but the
 * customer hasn't approved the purchase.
 */
export function undoChanges({ get, set }: Pick<Store, 'get' | 'set'>): Promise<Undone> {
  const { unlocked, switchedOn } = get();
  set(() => ({ unlocked: undefined, switchedOn: [] }));
  return undo({ unlocked, switchedOn });
}

/**
 * Restores `changes` in the store, except those that `undone` reports as undone. Call this function if the purchase
 * still waits for the customer's decision, so that the changes are undone if the customer cancels the purchase later.
 *
 * If the sheet has closed or shows a purchase with another card, undoes the changes now, because nothing else would undo
 * them.
 */
export function restoreChanges(
  { get, set }: Pick<Store, 'get' | 'set'>,
  changes: Changes,
  undone: Undone,
): void {
  const unlocked = undone.lock?.isLocked ? undefined : changes.unlocked;
  const switchedOn = undone.controls?.every(({ isOff }) => isOff) ? [] : changes.switchedOn;
  if (unlocked) storeUnlocked(unlocked.network);
  const { isVisible, transactionData } = get();
  if (!isVisible || transactionData.cardNetwork.toUpperCase() !== changedCard(changes)) {
    undo({ unlocked, switchedOn }).then(showUndone);
    return;
  }
  // The sheet may already show the next purchase, so the changes for that purchase must stay in the store.
  set((now) => ({
    unlocked: now.unlocked ?? unlocked,
    switchedOn: [...switchedOn, ...now.switchedOn],
  }));
}

/** Keeps the card unlocked and its controls on, because the customer has approved the purchase. */
export function keepChanges({ get, set }: Pick<Store, 'get' | 'set'>): void {
  set(() => ({ unlocked: undefined, switchedOn: [] }));
  const network = get().transactionData.cardNetwork.toUpperCase();
  if (CardDetails.isValidNetwork(network)) unlockedCards[network].remove();
}

/** Shows the results in one toast, because on iOS a second toast would replace the first one. */
export function showUndone({ lock, controls = [] }: Undone): void {
  const texts = (lock ? [lock, ...controls] : controls).map(({ text }) => text);
  // Some of the texts already end with a full stop.
  if (texts.length > 0) toast.show(texts.join('. ').replaceAll('.. ', '. '), 'long');
}

/** Like `undoChanges`, but shows the results in a toast. */
export const undoInBackground = (store: Pick<Store, 'get' | 'set'>): Promise<void> =>
  undoChanges(store).then(showUndone);
