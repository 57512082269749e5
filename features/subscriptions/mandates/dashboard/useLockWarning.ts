import { useEffect } from 'react';
import { useOnForeground } from '../../../../core/helpers/useOnForeground';
import { isAddOnHolder } from '../../../../core/session/cardHolder';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { cardControls } from '../../../../shared/controls/cardQueries';
import { isCardLockedByParent } from '../../../../shared/controls/controlState';
import { useAllControls } from '../../../../shared/controls/useAllControls';
import { useCardControls } from '../../../../shared/controls/useCardControls';
import { useParentsName } from '../../../../shared/family/familyList';

/** Refetches the locks that the main card holder can set on the cards of an add-on card holder. */
function checkParentsLocks(): void {
  if (!isAddOnHolder()) return;
  for (const network of new CardDetailsList().getAllCardsNetworkList()) cardControls[network].revalidate();
}

/**
 * Returns a text that warns the customer if a debit will be declined because the cards are locked. Returns undefined if
 * a card can pay, or if unlocking wouldn't help, for example because the card is lost.
 */
export function useLockWarning(): string | undefined {
  // Changes when the list of cards is loaded, and when a card is locked or unlocked.
  const locks = useCardControls((state) => state.locks);
  const controls = useAllControls();
  const parent = useParentsName() ?? 'the main card holder';

  useEffect(checkParentsLocks, [locks]);
  // The customer may have left the app to call the main card holder, who then unlocks the card.
  useOnForeground(checkParentsLocks);

  const cards = new CardDetailsList().getAllCardsList();
  const active = cards.filter(({ cardStatus }) => cardStatus === 'ACTIVE');
  if (active.length === 0)
    return cards.some(({ cardStatus }) => cardStatus === 'SUSPENDED')
      ? 'Your card is locked. Unlock it before the debit date, or this payment will be declined.'
      : undefined;
  return active.every(({ network }) => isCardLockedByParent(controls[network].data))
    ? `Your card is locked. Ask ${parent} to unlock it before the debit date, or this payment will be declined.`
    : undefined;
}
