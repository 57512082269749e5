import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { UPI_TILE } from '../bridge/upiEnums';
import { type ExploreButton, ExploreService } from './ExploreService';

interface ExploreDashboard {
  /** In the order to show them. */
  dashboardButtons: ExploreButton[];
  /** The backend's own couldn't be read. */
  hasFailed: boolean;
  getDashboardButtons(): Promise<void>;
  /** Puts the phone's own UPI tile among them, unless one is there. */
  putInDashboardExplore(): Promise<void>;
  resetState(): void;
}

/** The entrances to other features, among them the tile that says how UPI stands. */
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
      // Without the backend only the phone's own tile is left.
      await ExploreService.modifyButtons([]).then(
        (dashboardButtons) => set({ dashboardButtons }),
        () => {},
      );
    }
  },

  async putInDashboardExplore() {
    const { dashboardButtons } = get();
    // A reader of the list reads UPI anew at each change: it must not change for nothing.
    if (dashboardButtons.some(({ id }) => id === UPI_TILE)) return;
    set({ dashboardButtons: await ExploreService.modifyButtons(dashboardButtons) });
  },

  resetState: () => set({ dashboardButtons: [] }),
}));
