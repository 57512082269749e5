import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { UPI_TILE } from '../bridge/upiEnums';
import { type ExploreButton, ExploreService } from './ExploreService';

interface ExploreDashboard {
  dashboardButtons: ExploreButton[];
  /** True if the backend's buttons couldn't be loaded. */
  hasFailed: boolean;
  getDashboardButtons(): Promise<void>;
  /** Adds a UPI tile to `dashboardButtons`, unless the backend's buttons already contain one. */
  putInDashboardExplore(): Promise<void>;
  resetState(): void;
}

/** Store for the feature buttons of the home page, including the UPI tile. */
export const useExploreDashboard = createSessionStore<ExploreDashboard>((set, get) => ({
  dashboardButtons: [],
  hasFailed: false,

  async getDashboardButtons() {
    set({ hasFailed: false });
    try {
      set({ dashboardButtons: await ExploreService.getDashboardButtons() });
    } catch (error) {
      if (isSessionExpired(error)) return;
      set({ hasFailed: true });
      // If the backend's buttons can't be loaded, shows only the UPI tile, which the app creates itself.
      await ExploreService.modifyButtons([]).then(
        (dashboardButtons) => set({ dashboardButtons }),
        () => {},
      );
    }
  },

  async putInDashboardExplore() {
    const { dashboardButtons } = get();
    // Doesn't replace an existing UPI tile, because each change of the list makes `useUpiHome` fetch the UPI state
    // again.
    if (dashboardButtons.some(({ id }) => id === UPI_TILE)) return;
    set({ dashboardButtons: await ExploreService.modifyButtons(dashboardButtons) });
  },

  resetState: () => set({ dashboardButtons: [] }),
}));
