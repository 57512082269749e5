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
  /** Open dialog: "CHOOSE_FLOW" offers to use only UPI, "FEATURE_LOCKED" explains that a feature needs the card. */
  modalState: 'HIDDEN' | 'CHOOSE_FLOW' | 'FEATURE_LOCKED';
  /** "LOADING" while the customer's choice is sent to the backend. The dialog then shows a spinner. */
  uiState: 'HIDDEN' | 'LOADING';
  changeState(changes: Partial<Pick<OpenDashboard, 'modalState' | 'uiState'>>): void;
  /** Switches the app to UPI only, and starts the UPI setup. Returns false if the backend couldn't store the choice. */
  processSkipToUPI(): Promise<boolean>;
  processQuorvelApplication(): boolean;
  reset(): void;
}

/** Store for switching between the card application and using only UPI. */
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
    // Opens the home page before the UPI setup. If the setup can't start, the customer is then on the home page instead
    // of a page of the card application.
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
