import { httpStatusOf } from '../../core/errors/showErrorToast';
import { dayInIndia } from '../../core/helpers/dates';
import { type MonthSpan, monthBack, monthsOfCard } from '../../core/helpers/monthsBack';
import { createSessionStore } from '../../core/stores/createSessionStore';

export interface Month<Row> extends MonthSpan {
  data: readonly Row[];
}

interface Beginning {
  /** First month of the history, as the number of months before the current month. The default is 0. */
  back?: number;
  /**
   * Ids of the family members whose transactions are shown. An empty list means all members. If undefined, the
   * selection doesn't change.
   */
  members?: readonly string[];
}

interface MonthlyHistory<Row> {
  /** Loaded months, the newest first. */
  months: readonly Month<Row>[];
  members: readonly string[];
  /** Next month to load, as the number of months before `today`. */
  nextBack: number;
  today: Date;
  /**
   * Object that identifies the current request. `refresh` replaces it, so that the response of an older request is
   * ignored.
   */
  running?: object;
  hasFailed: boolean;
  /** True if there are no older months. */
  hasEnded: boolean;
  /** Loads older months until one contains transactions. */
  loadMore: () => Promise<void>;
  /** Clears the history and loads it again. Responses to earlier requests are ignored. */
  refresh: (from?: Beginning) => Promise<void>;
  /** Refetches the first month, which stays visible while the request is running. */
  renewFirst: () => Promise<void>;
}

interface Options<Row> {
  readMonth: (month: MonthSpan, members: readonly string[]) => Promise<Row[]>;
  /** True to list months without transactions. */
  keepsEmpty?: boolean;
  onFailure: (error: unknown) => void;
}

const MAX_MONTHS = 6;
/** Minimum number of rows on the first page. If there are fewer rows, the next month is loaded, too. */
const MIN_ROWS = 10;

/** Returns the number of months that the customer can choose from: at most six, and none before the card was issued. */
export const monthsToShow = (today?: Date): number =>
  Math.min(MAX_MONTHS, (monthsOfCard(today) ?? MAX_MONTHS) + 1);

/** Creates a store for a transaction history that is loaded month by month. */
export const createMonthlyHistory = <Row>({ readMonth, keepsEmpty = false, onFailure }: Options<Row>) =>
  createSessionStore<MonthlyHistory<Row>>((set, get) => ({
    months: [],
    members: [],
    nextBack: 0,
    today: dayInIndia(),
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
          const { nextBack, members, today } = get();
          const hasEnded = nextBack >= monthsToShow(today);
          if (hasEnded) {
            set({ hasEnded });
            break;
          }
          const month = monthBack(nextBack, today);
          const data = await readMonth(month, members);
          if (!isCurrent()) return;
          const isListed = keepsEmpty || data.length > 0;
          const months = isListed ? [...get().months, { ...month, data }] : get().months;
          set({ months, nextBack: nextBack + 1 });
          const filled = months.filter((each) => each.data.length > 0);
          goesOn = data.length === 0 || (filled.length === 1 && data.length < MIN_ROWS);
        }
      } catch (error) {
        if (!isCurrent()) return;
        // The backend returns status 426 if it has no older transactions.
        const hasEnded = httpStatusOf(error) === 426;
        set({ hasEnded, hasFailed: !hasEnded });
        onFailure(error);
      }
      set({ running: undefined });
    },

    async refresh({ back = 0, members = get().members } = {}) {
      set({
        months: [],
        members,
        nextBack: back,
        today: dayInIndia(),
        running: undefined,
        hasFailed: false,
        hasEnded: false,
      });
      await get().loadMore();
    },

    async renewFirst() {
      const [first] = get().months;
      if (!first) return;
      const data = await readMonth(first, get().members).catch(() => undefined);
      const { months } = get();
      // Ignores the response if the customer has selected other months meanwhile.
      if (data && months[0] === first) set({ months: [{ ...first, data }, ...months.slice(1)] });
    },
  }));
