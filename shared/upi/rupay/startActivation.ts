/*
 * Runs the activation behind the `isActivating` flag and handles its outcome: an active card leads
 * to a new fetch of the cards, a failed activation to a toast and a log entry.
 */
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { StoreAccess } from '../../../core/stores/storeHelpers';
import { listedCards } from '../../card/details/CardDetailsList';
import { activateRupay } from './activateRupay';
import { MODAL_STATE } from './rupayStates';
import type { RupayActivationState } from './useRupayActivation';

/** Activates the RuPay card. Then refetches the list of cards, so that the activation page shows the card as active. */
export const startActivation =
  ({ set, get }: StoreAccess<RupayActivationState>) =>
  async (): Promise<void> => {
    // The flag is set before the first `await`, so a second press can't send another request.
    if (get().isActivating) return;
    set(() => ({ isActivating: true, modalState: MODAL_STATE.HIDDEN }));
    const { isInForce, error } = await activateRupay();
    set(() => ({ isActivating: false }));
    if (isInForce) await listedCards.fetchIfNeeded();
    // Only `false` counts as a failure. An undefined outcome ends here without an error message.
    if (isInForce !== false) return;
    showErrorToast(error, {}, 'Something went wrong. Please try again later', 'long');
    EventLogger.errorLog({ showMessage: false, type: EventLogger.errorTypes.ERROR, error });
  };
