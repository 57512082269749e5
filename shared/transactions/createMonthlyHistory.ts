import { httpStatusOf } from '../../core/errors/showErrorToast';
import { dayInIndia } from '../../core/helpers/dates';
import { type MonthSpan, monthBack, monthsOfCard } from '../../core/helpers/monthsBack';
import { createSessionStore } from '../../core/stores/createSessionStore';

export interface Month<Row> extends MonthSpan {
  data: readonly Row[];
}

interface Beginning {
  /**
   * Number of months between the current month and the first month to show. The default is 0, which is the current
   * month.
   */
  back?: number;
  /**
   * Ids of the family members whose transactions are shown. An empty array means all family members. If undefined, the
   * previous selection is kept.
   */
  members?: readonly string[];
}

interface MonthlyHistory<Row> {
  /** Months that are already loaded, newest first. */
  months: readonly Month<Row>[];
  members: readonly string[];
  /** Next month to load, as the number of months before `today`. */
  nextBack: number;
  today: Date;
  /**
   * Identifies the current request. `refresh` replaces this object, so that the response to an older request is
   * ignored.
   */
  running?: object;
  hasFailed: boolean;
  /** True if all months are loaded. */
  hasEnded: boolean;
  /** Loads older months, one after the other, until a month contains transactions. */
  loadMore: () => Promise<void>;
  /** Clears the list and loads it again. Responses to earlier requests are ignored. */
  refresh: (from?: Beginning) => Promise<void>;
  /** Refetches the newest month in the list. Its transactions stay visible during the request. */
  renewFirst: () => Promise<void>;
}

interface Options<Row> {
  readMonth: (month: MonthSpan, members: readonly string[]) => Promise<Row[]>;
  /** True if months without transactions are listed too. */
  keepsEmpty?: boolean;
  onFailure: (error: unknown) => void;
}

const MAX_MONTHS = 6;
/** Minimum number of rows to load at first. If the newest month has fewer rows, the month before it is loaded too. */
const MIN_ROWS = 10;

/**
 * Returns the number of months that the customer can choose from. These are the last six months, without the months
 * before the card was issued.
 */
export const monthsToShow = (today?: Date): number =>
  Math.min(MAX_MONTHS, (monthsOfCard(today) ?? MAX_MONTHS) + 1);

/** Creates a store for a transaction list that is loaded month by month. */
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
        // Status 426 isn't an error. It means that the backend has no older transactions.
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
      // Ignores the response if `refresh` has cleared the list during the request.
      if (data && months[0] === first) set({ months: [{ ...first, data }, ...months.slice(1)] });
    },
  }));
