import { dataValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { numberAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { type StampWin, winsAt } from './campaignWinnings';
import { type HistoryTab, typeIn } from './Prize';

interface StampHistory {
  wins: StampWin[];
  /** Total number of prizes, including pages that aren't loaded yet. Undefined until the first page is loaded. */
  total?: number;
  /** Number of the next page to fetch, starting at 0. */
  page: number;
  /**
   * Identifies the running request. `refresh` replaces the object, so that the response of an older request is ignored.
   */
  running?: object;
  hasFailed: boolean;
  /** True if all pages are loaded. */
  hasEnded: boolean;
  /** True if the customer has opened a prize since the last fetch. The prize history refetches its list then. */
  isOutdated: boolean;
  loadMore: () => Promise<void>;
  refresh: () => Promise<void>;
}

const createStampHistory = (tab: HistoryTab) =>
  createSessionStore<StampHistory>((set, get) => ({
    wins: [],
    total: undefined,
    page: 0,
    running: undefined,
    hasFailed: false,
    hasEnded: false,
    isOutdated: true,

    async loadMore() {
      const { running: isRunning, hasEnded, page } = get();
      if (isRunning || hasEnded) return;
      const running = {};
      set({ running, hasFailed: false });
      const url = `${API_URLS.stampHistoryTwo}?offset=${page}&prizeType=${typeIn(tab)}`;
      try {
        const answer = await new APIService(url, { validator: dataValidator }).sendRequest();
        if (get().running !== running) return;
        const wins = winsAt('wins', answer) ?? [];
        const total = page === 0 ? numberAt('total', answer) : get().total;
        set({ wins: [...get().wins, ...wins], total, page: page + 1, hasEnded: wins.length === 0 });
      } catch (error) {
        if (get().running !== running) return;
        // If the session has expired, no error is shown here, because the app asks the customer to log in again.
        if (!isSessionExpired(error)) {
          set({ hasFailed: true });
          sendErrorToFirebase(`Error in getAllStamps in StampHistory ${error}`);
        }
      }
      set({ running: undefined });
    },

    async refresh() {
      set({
        wins: [],
        total: undefined,
        page: 0,
        running: undefined,
        hasFailed: false,
        hasEnded: false,
        isOutdated: false,
      });
      await get().loadMore();
    },
  }));

/** Prizes that the customer has won: coupons in `COUPONS`, and reward points in `STAMPS`. */
export const stampHistories = {
  COUPONS: createStampHistory('COUPONS'),
  STAMPS: createStampHistory('STAMPS'),
} as const;

export function invalidateHistory(): void {
  for (const history of Object.values(stampHistories)) history.setState({ isOutdated: true });
}
