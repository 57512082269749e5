import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { EventLogger } from '../../core/logging/EventLogger';
import { NavigationService } from '../../core/navigation/NavigationService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { openLazySheetWhen } from '../../ui/sheets/lazySheets';
import { RupayActivation } from '../card/rupay/RupayActivation';
import { initUpiSdk } from './bridge/initUpiSdk';
import { processTypes } from './bridge/upiEnums';
import { OpenDashboardUtils } from './openDashboard/OpenDashboardUtils';

const { skipUPIEnums, screenName } = OpenDashboardUtils;

interface OpenDashboard {
  /** Which sheet is open: the choice of UPI only, or that a feature needs the card. */
  modalState: 'HIDDEN' | 'CHOOSE_FLOW' | 'FEATURE_LOCKED';
  /** Loading while the choice is on its way. */
  uiState: 'HIDDEN' | 'LOADING';
  changeState(changes: Partial<Pick<OpenDashboard, 'modalState' | 'uiState'>>): void;
  /** From now on the app is for UPI only, which is set up at once. False when the backend could not be told. */
  processSkipToUPI(): Promise<boolean>;
  processQuorvelApplication(): boolean;
  reset(): void;
}

/** The way from an application to UPI alone, and back to the card. */
export const useOpenDashboard = createSessionStore<OpenDashboard>((set, get, store) => ({
  modalState: 'HIDDEN',
  uiState: 'HIDDEN',
  changeState: (changes) => set(changes),

  async processSkipToUPI() {
    if (get().uiState === 'LOADING') return true;
    set({ uiState: 'LOADING' });
    try {
      await OpenDashboardUtils.updateSkipToUpiFlag(skipUPIEnums.APPROVED);
    } catch (error) {
      set({ uiState: 'HIDDEN' });
      return isSessionExpired(error);
    }
    GLOBAL_DATA.skipToUpi = skipUPIEnums.APPROVED;
    await initUpiSdk().catch(() =>
      EventLogger.errorEvent({
        pageName: 'OpenDashboard',
        error: 'SDK INITIATE FAIL',
        methodName: 'ProcssSkipToUpi',
      }),
    );
    // A set-up that can't start must leave the customer somewhere.
    new NavigationService().navigate(screenName.OpenDashboard);
    RupayActivation.eventSubscriber.emitEvent(processTypes.SETUP);
    set({ uiState: 'HIDDEN' });
    return true;
  },

  processQuorvelApplication() {
    try {
      OpenDashboardUtils.navigateToQuorvel();
      return true;
    } catch {
      return false;
    } finally {
      set({ uiState: 'HIDDEN' });
    }
  },

  reset: () => set(store.getInitialState(), true),
}));

declare module '../../ui/sheets/lazySheets' {
  interface LazySheetNames {
    OpenDashboardModal: true;
  }
}

openLazySheetWhen('OpenDashboardModal', useOpenDashboard, ({ modalState }) => modalState !== 'HIDDEN');
