import { changeSetting } from '../../../core/requests/changeSetting';
import { listedCards } from '../../card/details/CardDetailsList';
import { RupayActivation } from '../../card/rupay/RupayActivation';

/** Activates the RuPay card, for each page that offers it. */
export const activateRupay = () =>
  changeSetting({
    id: 'RuPay card',
    send: RupayActivation.activateRupayCard,
    async isInForce() {
      await listedCards.readAgain();
      return (await RupayActivation.getRupayCard()) === 'ACTIVE';
    },
    texts: {
      made: 'Your RuPay card is active',
      notMade: 'Your RuPay card isn’t active yet. Please try again.',
    },
  });
