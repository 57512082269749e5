import { checkInNested, numberAt } from '../../../core/helpers/lookups';
import { parseAmount } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { SettingOutcome } from '../../../core/requests/changeSetting';
import { isAddOnHolder } from '../../../core/session/cardHolder';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { cardChanges } from '../../../shared/card/details/cardChanges';
import { cardControls, limits } from '../../../shared/controls/cardQueries';
import { changeControls, changeLimits } from '../../../shared/controls/changeCard';
import { checkLimit, limitChangesOf } from '../../../shared/controls/limits';
import { familyList } from '../../../shared/family/familyList';
import { getMoney } from '../../../ui/money/getMoney';
import { type Remedy, screenTypes } from './declinedTexts';
import { cardOf, type DeclinedTransaction, type Notice, readNotice } from './notice';
import {
  amountTextOf,
  type ControlEntry,
  controlEntriesOf,
  type LimitEntry,
  limitEntriesOf,
} from './remedyEntries';

interface LimitSheet {
  index: number;
  /** Amount as typed by the customer. */
  amount: string;
  error: string;
}

const initialState = {
  /**
   * Declined payment that the page shows. Each time the page opens, a new object is created, so that late responses for
   * an earlier declined payment can be ignored.
   */
  notice: null as Notice | null,
  containerType: 'LOADING' as 'LOADING' | 'ERROR' | Remedy,
  headerType: 'ECOM_DISABLED' as 'ECOM_DISABLED' | 'LIMIT_EXCEEDED' | 'LIMIT_SAFE',
  isBtnLoading: false,
  /** Settings that were just saved, for the success dialog. Null hides the dialog. */
  saved: null as Remedy | null,
  /** Settings that are being saved or couldn't be saved. Null if there are none. */
  unsaved: null as Remedy | null,
  controls: [] as ControlEntry[],
  amountLimitData: [] as LimitEntry[],
  limitSheet: null as LimitSheet | null,
};

type Data = typeof initialState;

interface Actions {
  setNotificationData: (transaction: DeclinedTransaction) => Promise<void>;
  getLimits: (headerType?: Data['headerType']) => Promise<void>;
  onSelect: (selected: number) => void;
  /** Switches all controls on, or off if all of them are already on. */
  enabledAll: () => void;
  setControls: () => Promise<void>;
  setLimits: () => Promise<void>;
  /** Sends the changes again after a failed request. */
  saveAgain: () => Promise<void>;
  openModal: (index: number) => void;
  changeAmount: (typed: string) => void;
  /**
   * Closes the sheet and copies the typed amount into the list of limits. The limits are only sent when the customer
   * presses "Save Changes".
   */
  onSavePress: () => void;
  resetModal: () => void;
  closeSuccess: () => void;
  clean: () => void;
}

const withAmount = (entry: LimitEntry, amount?: number): LimitEntry => ({
  ...entry,
  amount,
  amountText: amountTextOf(amount),
});

/** Store of the page about a declined payment. The store is reset when the page opens for another declined payment. */
export const useInternationalDeclined = createSessionStore<Data & Actions>((set, get) => {
  /**
   * Runs `work` and stores the returned changes, or shows the error page if `work` fails. The result is ignored if the
   * page has changed to another declined payment meanwhile.
   */
  async function attempt(work: (notice: Notice) => Promise<Partial<Data>>): Promise<void> {
    const { notice } = get();
    if (!notice) return;
    const changes = await work(notice).catch((): Partial<Data> => ({ containerType: 'ERROR' }));
    set((now) => (now.notice === notice ? { ...changes, isBtnLoading: false } : {}));
  }

  const getControls = () =>
    attempt(async (notice) => {
      const card = await cardOf(notice);
      const flags = (await cardControls[card.network].refetch())[notice.domain];
      if (!flags) throw new Error(`The ${notice.domain} controls are missing`);
      return { controls: controlEntriesOf(flags), containerType: 'CONTROLS' };
    });

  async function save(remedy: Remedy, send: (notice: Notice) => Promise<SettingOutcome>): Promise<void> {
    if (get().isBtnLoading) return;
    set({ isBtnLoading: true, containerType: remedy, unsaved: remedy });
    await attempt(async (notice) => {
      const { isInForce } = await send(notice);
      // It is unknown whether the change was saved. The customer has seen a message about this and can save the change
      // again.
      if (isInForce === undefined) return {};
      return isInForce ? { saved: remedy, unsaved: null } : { containerType: 'ERROR' };
    });
  }

  return {
    ...initialState,

    async setNotificationData(transaction) {
      set(initialState);
      try {
        const notice = readNotice(transaction);
        set({ notice });
        // This cast is safe, because `readNotice` throws if the decline reason is unknown.
        const remedy = screenTypes[notice.declineReason as keyof typeof screenTypes];
        await (remedy === 'LIMITS' ? get().getLimits() : getControls());
      } catch (error) {
        const type = EventLogger.errorTypes.ERROR;
        EventLogger.errorLog({ showMessage: false, funcName: 'setNotificationData', type, error });
        set({ containerType: 'ERROR' });
      }
    },

    async getLimits(headerType = 'LIMIT_EXCEEDED') {
      if (isAddOnHolder()) {
        // Loads the name of the main card holder, who sets the limits of an add-on card. The name is in the family
        // list.
        familyList.fetchIfNeeded();
        set({ containerType: 'LIMITS', headerType });
        return;
      }
      set({ containerType: 'LOADING', saved: null });
      await attempt(async ({ domain }) => ({
        amountLimitData: limitEntriesOf(await limits.refetch(), domain),
        containerType: 'LIMITS',
        headerType,
      }));
    },

    onSelect: (selected) =>
      set(({ controls }) => ({
        controls: controls.map((entry, index) =>
          index === selected ? { ...entry, enabled: !entry.enabled } : entry,
        ),
      })),
    enabledAll: () =>
      set(({ controls }) => {
        const enabled = !controls.every((entry) => entry.lock || entry.enabled);
        return { controls: controls.map((entry) => (entry.lock ? entry : { ...entry, enabled })) };
      }),
    setControls: () =>
      save('CONTROLS', async (notice) => {
        const flags = get().controls.flatMap(({ id, enabled, lock }) => (lock ? [] : [[id, enabled]]));
        return changeControls(await cardOf(notice), { [notice.domain]: Object.fromEntries(flags) });
      }),
    setLimits: () => save('LIMITS', () => changeLimits(limitChangesOf(get().amountLimitData))),
    saveAgain: () => (get().unsaved === 'LIMITS' ? get().setLimits() : get().setControls()),

    openModal: (index) =>
      set(({ amountLimitData }) => ({
        limitSheet: { index, amount: String(amountLimitData[index].amount || ''), error: '' },
      })),
    changeAmount: (amount) =>
      set(({ limitSheet }) => {
        const tooLow = `The minimum allowed transaction limit is ${getMoney(1)}`;
        return {
          limitSheet: limitSheet && {
            ...limitSheet,
            amount,
            error: checkLimit(amount, { least: 1, tooLow }),
          },
        };
      }),
    onSavePress: () =>
      set(({ limitSheet, amountLimitData }) => {
        if (!limitSheet || limitSheet.error) return {};
        const amount = parseAmount(limitSheet.amount) || undefined;
        return {
          amountLimitData: amountLimitData.map((entry, index) =>
            index === limitSheet.index ? withAmount(entry, amount) : entry,
          ),
          limitSheet: null,
        };
      }),
    resetModal: () => set({ limitSheet: null }),
    closeSuccess: () => set({ saved: null }),
    clean: () => set(initialState),
  };
});

// The listeners below copy changes from other pages into this store. Without them, "Save Changes" would undo these
// changes, because it sends all controls and limits.
const { getState, setState } = useInternationalDeclined;

cardChanges.addListener('controls', (change) => {
  const { notice, controls } = getState();
  if (!notice || !change || change.network !== notice.network) return;
  const flags = change.controls?.[notice.domain];
  setState({
    controls: controls.map((entry) => {
      const flag = flags?.[entry.id];
      return flag === undefined ? entry : { ...entry, enabled: flag, isInForce: flag };
    }),
  });
});

cardChanges.addListener('limits', (change) =>
  setState(({ amountLimitData }) => ({
    amountLimitData: amountLimitData.map((entry) => {
      const [isChanged, amount] = checkInNested(entry.updatePath, change);
      return isChanged ? withAmount(entry, numberAt('', amount)) : entry;
    }),
  })),
);
