import { tellFailure } from '../../../core/errors/tellFailure';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { StoreAccess } from '../../../core/stores/storeHelpers';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { useCardControls } from '../../controls/useCardControls';
import { useUpiManagement } from '../useUpiManagement';
import { activateRupay } from './activateRupay';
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
    const { isInForce, error } = await activateRupay();
    if (!isInForce) {
      set(() => ({ isActivating: false }));
      if (isInForce === undefined) return;
      tellFailure(error, {}, 'Something went wrong. Please try again later', 'long');
      log(error);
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
