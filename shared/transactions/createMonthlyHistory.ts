import { httpStatusOf } from '../../core/errors/showErrorToast';
import { dayInIndia } from '../../core/helpers/dates';
import { type MonthSpan, monthBack, monthsOfCard } from '../../core/helpers/monthsBack';
import { createSessionStore } from '../../core/stores/createSessionStore';

export interface Month<Row> extends MonthSpan {
  data: readonly Row[];
}

interface Beginning {
  /** How many months ago the first one was; this month where nothing is said. */
  back?: number;
  /** Whose cards, by their ids; an empty list means everybody's. The same as before where nothing is said. */
  members?: readonly string[];
}

interface MonthlyHistory<Row> {
  /** The newest first. */
  months: readonly Month<Row>[];
  members: readonly string[];
  /** How many months ago the next one to ask for was, counted from the day on which the query began. */
  nextBack: number;
  today: Date;
  /** What is being asked for; a refresh begins anew. */
  running?: object;
  hasFailed: boolean;
  /** There is no older month to ask for. */
  hasEnded: boolean;
  /** The next older month with anything in it. */
  loadMore: () => Promise<void>;
  /** Anew from that month on. An answer to what was asked for before is dropped. */
  refresh: (from?: Beginning) => Promise<void>;
  /** The first month once more, which stays in sight meanwhile. */
  renewFirst: () => Promise<void>;
}

interface Options<Row> {
  readMonth: (month: MonthSpan, members: readonly string[]) => Promise<Row[]>;
  /** Months in which nothing happened are listed too. */
  keepsEmpty?: boolean;
  onFailure: (error: unknown) => void;
}

/** This month and the five before it. */
const MONTHS = 6;
/** A first month with fewer rows doesn't fill the page. */
const ENOUGH = 10;

/** How many months there are to choose from: six at most, and none from before the card. */
export const monthsToShow = (today?: Date): number => Math.min(MONTHS, (monthsOfCard(today) ?? MONTHS) + 1);

/** A history that is read month by month, back to when the card began. */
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
          goesOn = data.length === 0 || (filled.length === 1 && data.length < ENOUGH);
        }
      } catch (error) {
        if (!isCurrent()) return;
        // With this status the backend says that it keeps nothing older.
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
      // Something else may have been chosen meanwhile.
      if (data && months[0] === first) set({ months: [{ ...first, data }, ...months.slice(1)] });
    },
  }));
