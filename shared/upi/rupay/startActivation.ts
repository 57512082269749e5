import { tellFailure } from '../../../core/errors/tellFailure';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendNewest } from '../../../core/requests/sendOnce';
import type { StoreAccess } from '../../../core/stores/storeHelpers';
import { CardDetailsList, listedCards } from '../../card/details/CardDetailsList';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { useCardControls } from '../../controls/useCardControls';
import { useUpiManagement } from '../useUpiManagement';
import { MODAL_STATE, SCREEN_STATE } from './rupayStates';
import type { RupayActivationState } from './useRupayActivation';

const log = (error: unknown) =>
  EventLogger.errorLog({ showMessage: false, type: EventLogger.errorTypes.ERROR, error });

async function activate(): Promise<true> {
  await RupayActivation.activateRupayCard();
  return true;
}

async function findActive(): Promise<true | undefined> {
  await listedCards.readAgain();
  return (await RupayActivation.getRupayCard()) === 'ACTIVE' || undefined;
}

/** Activates the RuPay card, and then offers to switch its use online on. */
export const startActivation =
  ({ set, get }: StoreAccess<RupayActivationState>) =>
  async (): Promise<void> => {
    if (get().isActivating) return;
    set(() => ({ isActivating: true, modalState: MODAL_STATE.HIDDEN }));
    const sent = await sendNewest({
      id: 'activation of the RuPay card',
      send: activate,
      find: findActive,
      texts: { made: 'Your RuPay card is active', notMade: 'Your RuPay card isn’t active yet' },
    });
    if (sent.is !== 'made') {
      set(() => ({ isActivating: false }));
      if (sent.is === 'unknown') return;
      tellFailure(sent.error, {}, 'Something went wrong. Please try again later', 'long');
      log(sent.error);
      return;
    }
    // From here on the card is active, whatever else fails.
    await new CardDetailsList().refreshCardDetailList().catch(log);
    set(() => ({ screenState: SCREEN_STATE.ACTIVATED }));
    try {
      await useUpiManagement.getState().fetchLatestUpiState();
      const controls = useCardControls.getState();
      controls.setSelectedCardNetwork('RUPAY');
      controls.getAllCardStatus();
      await controls.getTransactionLevelControls();
      controls.onControlPress({ id: 'Ecom', type: 'domestic', state: 'INACTIVE' });
    } catch (error) {
      log(error);
    }
  };
