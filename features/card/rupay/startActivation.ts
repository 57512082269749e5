import { EventLogger } from '../../../core/logging/EventLogger';
import type { StoreAccess } from '../../../core/stores/storeHelpers';
import { toast } from '../../../platform/toast';
import { useCardControls } from '../../controls/useCardControls';
import { useUpiManagement } from '../../upi/useUpiManagement';
import { CardDetailsList, listedCards } from '../details/CardDetailsList';
import { RupayActivation } from './RupayActivation';
import { MODAL_STATE, SCREEN_STATE } from './rupayStates';
import type { RupayActivationState } from './useRupayActivation';

const log = (error: unknown) =>
  EventLogger.errorLog({ showMessage: false, type: EventLogger.errorTypes.ERROR, error });

/** Activates the RuPay card, and then offers to switch its use online on. */
export const startActivation =
  ({ set, get }: StoreAccess<RupayActivationState>) =>
  async (): Promise<void> => {
    if (get().isActivating) return;
    set(() => ({ isActivating: true, modalState: MODAL_STATE.HIDDEN }));
    try {
      await RupayActivation.activateRupayCard();
    } catch (error) {
      set(() => ({ isActivating: false }));
      toast.show('Something went wrong. Please try again later', 'long');
      log(error);
      // Without an answer the card may be active all the same: then it shows.
      listedCards.readAgain().catch(log);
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
