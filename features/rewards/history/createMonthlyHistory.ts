import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { createStore } from '../../../core/stores/createStore';
import { type MonthSpan, monthBack, monthsOfCard } from '../../../shared/transactions/monthsBack';
import type { HistoryRow } from './HistoryRow';

interface Month extends MonthSpan {
  data: HistoryRow[];
}

interface MonthlyHistory {
  months: Month[];
  /** How many months ago the next one to ask for was. */
  nextBack: number;
  /** What is being asked for; a refresh begins anew. */
  running?: object;
  hasFailed: boolean;
  /** There is no older month to ask for. */
  hasEnded: boolean;
  /** The next older month with anything in it. */
  loadMore: () => Promise<void>;
  /** From this month on anew. */
  refresh: () => Promise<void>;
}

/** This month and the five before it. */
const MONTHS = 6;
/** A first month with fewer rows doesn't fill the page. */
const ENOUGH = 10;

/** A history that is read month by month, back to when the card began. */
export const createMonthlyHistory = (readMonth: (month: MonthSpan) => Promise<HistoryRow[]>) =>
  createStore<MonthlyHistory>((set, get) => ({
    months: [],
    nextBack: 0,
    running: undefined,
    hasFailed: false,
    hasEnded: false,

    async loadMore() {
      if (get().running || get().hasEnded) return;
      const running = {};
      const isCurrent = () => get().running === running;
      set({ running, hasFailed: false });
      try {
        for (let goesOn = true; goesOn; ) {
          const { nextBack } = get();
          const hasEnded = nextBack >= MONTHS || nextBack > (monthsOfCard() ?? MONTHS);
          if (hasEnded) {
            set({ hasEnded });
            break;
          }
          const month = monthBack(nextBack);
          const data = await readMonth(month);
          if (!isCurrent()) return;
          const months = data.length > 0 ? [...get().months, { ...month, data }] : get().months;
          set({ months, nextBack: nextBack + 1 });
          goesOn = data.length === 0 || (months.length === 1 && data.length < ENOUGH);
        }
      } catch (error) {
        if (!isCurrent()) return;
        // With this status the backend says that it keeps nothing older.
        const hasEnded = statusOf(error) === 426;
        set({ hasEnded, hasFailed: !hasEnded });
        if (!isSessionExpired(error)) sendErrorToFirebase(`Error in ActivityHistory ${error}`);
      }
      set({ running: undefined });
    },

    async refresh() {
      set({ months: [], nextBack: 0, running: undefined, hasFailed: false, hasEnded: false });
      await get().loadMore();
    },
  }));
