import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf, tellFailure } from '../../../core/errors/tellFailure';
import { makeChange } from '../../../core/requests/makeChange';
import { createStore } from '../../../core/stores/createStore';
import { toast } from '../../../platform/toast';
import { type BillDayConfig, type BillDayOption, readBillDays, sendBillDay } from './billDays';

interface BillDay {
  config: BillDayConfig | null;
  selected: number | null;
  isBusy: boolean;
  /** The change was made in this visit. */
  hasChanged: boolean;
  /** The change was sent, and no answer came to this either. */
  isUnknown: boolean;
  /** Loads the days anew. False: they couldn't be had, and the customer has read that. */
  open: () => Promise<boolean>;
  select: (option: BillDayOption) => void;
  setBillDate: () => Promise<void>;
  /** After a change of which nobody knows whether it was made. */
  lookAgain: () => Promise<void>;
  /** True when there was a change to take note of, or may have been. */
  close: () => boolean;
}

const closed = { config: null, selected: null, isBusy: false, hasChanged: false, isUnknown: false };

export const currentDay = (config: BillDayConfig | null): number | null =>
  config?.options.findLast(({ current }) => current === true)?.bill_day ?? null;

/** On which day of the month the bill is made. */
export const useBillDay = createStore<BillDay>((set, get) => {
  /** The one change may be used up: what the company says now is what shows, and never what was known before. */
  function settle(holds?: BillDayConfig): void {
    if (!holds) {
      set({ isBusy: false, isUnknown: true });
      return;
    }
    const hasChanged = holds.billDayChanged && holds.billDay === get().selected;
    set({ isBusy: false, isUnknown: false, hasChanged, config: holds });
    if (!holds.billDayChanged) toast.show('Failed to set bill date', 'long');
  }

  return {
    ...closed,

    async open() {
      set({ ...closed, isBusy: true });
      try {
        const config = await readBillDays();
        set({ config, selected: currentDay(config), isBusy: false });
        return true;
      } catch (error) {
        set(closed);
        const said = 'Something went wrong! Please try again later!';
        tellFailure(error, {}, statusOf(error) === undefined ? 'Error in Service111' : said, 'long');
        return false;
      }
    },

    select: ({ bill_day }) => set({ selected: bill_day }),

    async setBillDate() {
      const { selected, config, isBusy } = get();
      if (isBusy || selected === null || selected === currentDay(config)) return;
      set({ isBusy: true });
      const outcome = await makeChange(() => sendBillDay(selected), readBillDays);
      if (outcome.is === 'made') return set({ isBusy: false, hasChanged: true });
      if (outcome.is === 'refused' && isSessionExpired(outcome.error)) return set({ isBusy: false });
      // A phone sends a lost change again by itself, and that one is refused because the first was made.
      settle(outcome.is === 'refused' ? await readBillDays().catch(() => undefined) : outcome.holds);
    },

    async lookAgain() {
      set({ isBusy: true });
      settle(await readBillDays().catch(() => undefined));
    },

    close() {
      const { hasChanged, isUnknown } = get();
      set(closed);
      return hasChanged || isUnknown;
    },
  };
});
