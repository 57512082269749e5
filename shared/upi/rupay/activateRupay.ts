/*
 * Activates the RuPay card through `changeSetting`, which gets the request together with a test on
 * the list of cards.
 */
import { changeSetting } from '../../../core/requests/changeSetting';
import { listedCards } from '../../card/details/CardDetailsList';
import { cardChanges } from '../../card/details/cardChanges';
import { RupayActivation } from '../../card/rupay/RupayActivation';

export const activateRupay = () =>
  changeSetting({
    id: 'RuPay card',
    send: RupayActivation.activateRupayCard,
    query: listedCards,
    // One card must meet both conditions: an active card of another network doesn't count.
    isInForce: (cards) => cards.some((card) => card.network === 'RUPAY' && card.cardStatus === 'ACTIVE'),
    note: () => cardChanges.emitEvent('activated', 'RUPAY'),
    texts: {
      made: 'Your RuPay card is active',
      notMade: 'Your RuPay card isn’t active yet. Please try again.',
    },
  });
