import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { createStore } from '../../../core/stores/createStore';
import { type ExploreButton, ExploreService } from './ExploreService';

interface ExploreDashboard {
  /** In the order to show them. */
  dashboardButtons: ExploreButton[];
  getDashboardButtons(): Promise<void>;
  resetState(): void;
}

/** The entrances to other features, among them the tile that says how UPI stands. */
export const useExploreDashboard = createStore<ExploreDashboard>((set) => ({
  dashboardButtons: [],

  async getDashboardButtons() {
    // Without the backend only the phone's own tile is left, and on an expired session everything stays.
    const fallBack = () =>
      ExploreService.modifyButtons([]).then(
        (dashboardButtons) => set({ dashboardButtons }),
        () => {},
      );
    try {
      set({ dashboardButtons: await ExploreService.getDashboardButtons() });
    } catch (error) {
      catchSessionExpiredOrError(error, { errorCallback: fallBack });
    }
  },

  resetState: () => set({ dashboardButtons: [] }),
}));
