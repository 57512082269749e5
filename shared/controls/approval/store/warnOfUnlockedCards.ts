import { toast } from '../../../../platform/toast';
import { CardDetailsList } from '../../../card/details/CardDetailsList';
import { readUnlockedCards, unlockedCards } from '../service/unlockedCards';
import { unlockedText } from './cardLock';
import { untilUndone } from './undoChanges';
import { useSwipeToPay } from './useSwipeToPay';

/**
 * Tells the customer in a toast if a card is still unlocked for a purchase from before the login. Shows no toast while
 * the approval sheet is open, because the sheet locks the card again if the customer cancels the purchase.
 */
export async function warnOfUnlockedCards(): Promise<void> {
  const cards = new CardDetailsList();
  await Promise.all(cards.getAllCardsNetworkList().map(untilUndone));
  const tokens = await readUnlockedCards();
  if (useSwipeToPay.getState().isVisible) return;
  const texts = cards
    .getAllCardsList()
    .filter(({ cardToken, cardStatus }) => cardStatus === 'ACTIVE' && tokens.includes(cardToken))
    .map(({ network }) => unlockedText(network));
  if (texts.length > 0) toast.show(texts.join(' '), 'long');
  for (const record of Object.values(unlockedCards)) record.remove();
}
