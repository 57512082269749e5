import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { sendOnce } from '../../../core/requests/sendOnce';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { emiCharges } from '../../../shared/emi/emiCharges';
import { type BillDayConfig, type BillDayOption, readBillDays, sendBillDay } from './billDays';

interface BillDay {
  config: BillDayConfig | null;
  selected: number | null;
  isBusy: boolean;
  /** True if the customer has changed the bill day since the page was opened. */
  hasChanged: boolean;
  /** True if the new bill day was sent, but it is unknown whether the backend has saved it. */
  isUnknown: boolean;
  /** Loads the bill days. If the request fails, shows a message and returns false. */
  open: () => Promise<boolean>;
  select: (option: BillDayOption) => void;
  setBillDate: () => Promise<void>;
  /** Checks whether the backend has saved the new bill day. Use this function if `isUnknown` is true. */
  checkChange: () => Promise<void>;
  close: () => void;
}

const closed = { config: null, selected: null, isBusy: false, hasChanged: false, isUnknown: false };

export const currentDay = (config: BillDayConfig | null): number | null =>
  config?.options.findLast(({ current }) => current === true)?.bill_day ?? null;

/**
 * Returns the bill day settings if the backend has saved the new bill day, and undefined otherwise. Checking
 * `billDayChanged` is enough, because the bill day can be changed only once.
 */
async function findChange(): Promise<BillDayConfig | undefined> {
  const config = await readBillDays();
  return config.billDayChanged ? config : undefined;
}

/** Logs a failed request under the name `method`, or under the name `unanswered` if the backend didn't respond. */
function report(error: unknown, method: string, unanswered: string): void {
  if (isSessionExpired(error)) return;
  const status = httpStatusOf(error);
  sendErrorToFirebase(
    status === undefined
      ? `Error in ${unanswered} ${error}`
      : `Error in ${method} in DashboardProfileScreen with status ::${status}`,
  );
}

export const useBillDay = createSessionStore<BillDay>((set, get) => {
  /**
   * Stores the bill day settings from a response. `hasChanged` is true if the bill day is now the day that the customer
   * has selected.
   */
  function settle(holds: BillDayConfig): void {
    const hasChanged = holds.billDayChanged && holds.billDay === get().selected;
    set({ isBusy: false, isUnknown: false, hasChanged, config: holds });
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
        report(error, 'getBillGenerationData', 'getBillDate in ProfileTab');
        const said = 'Something went wrong! Please try again later!';
        showErrorToast(error, {}, httpStatusOf(error) === undefined ? 'Error in Service' : said, 'long');
        return false;
      }
    },

    select: ({ bill_day }) => set({ selected: bill_day }),

    async setBillDate() {
      const { selected, config, isBusy } = get();
      if (isBusy || selected === null || selected === currentDay(config)) return;
      set({ isBusy: true });
      const sent = await sendOnce({
        id: 'bill day',
        async send(): Promise<BillDayConfig | null> {
          try {
            await sendBillDay(selected);
            return null;
          } catch (error) {
            report(error, 'setBillDate', 'ProfileTab in DashboardProfileScreen');
            throw error;
          }
        },
        find: findChange,
        onEnd(holds) {
          if (holds === undefined) return;
          // The EMI charges contain the bill day too, so they are outdated now.
          refetchQueries([emiCharges]);
          if (holds && get().config) settle(holds);
        },
        texts: { made: 'Your bill date has been changed', notMade: 'We couldn’t change your bill date' },
      });
      if (sent.is === 'unknown') return set({ isBusy: false, isUnknown: true });
      if (sent.is === 'refused') {
        showErrorToast(sent.error, {}, 'Failed to set bill date', 'long');
        set({ isBusy: false });
      } else if (!sent.made) set({ isBusy: false, hasChanged: true });
    },

    async checkChange() {
      set({ isBusy: true });
      try {
        settle(await readBillDays());
      } catch {
        set({ isBusy: false });
      }
    },

    close: () => set(closed),
  };
});
