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
  /** In all, also of those that aren't read yet; undefined while nobody has said so. */
  total?: number;
  /** The one to ask for next. */
  page: number;
  /** What is being asked for; a refresh begins anew. */
  running?: object;
  hasFailed: boolean;
  /** There are no more. */
  hasEnded: boolean;
  /** Something was opened since: the page in front reads it anew. */
  isOld: boolean;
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
    isOld: true,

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
        // Of an expired session the app's own dialog tells.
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
        isOld: false,
      });
      await get().loadMore();
    },
  }));

/** All coupons, and all stamps with points, that the customer has won so far. */
export const stampHistories = {
  COUPONS: createStampHistory('COUPONS'),
  STAMPS: createStampHistory('STAMPS'),
} as const;

export function invalidateHistory(): void {
  for (const history of Object.values(stampHistories)) history.setState({ isOld: true });
}
