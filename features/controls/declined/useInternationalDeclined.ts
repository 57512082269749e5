import { checkInNested } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { createStore } from '../../../core/stores/createStore';
import { createMethods, type StoreAccess } from '../../../core/stores/storeHelpers';
import { getMoney } from '../../../ui/money/getMoney';
import { Controls } from '../Controls';
import { amountTextOf, type ControlEntry, ControlsApiService, type LimitEntry } from '../ControlsApiService';
import { cardChanges } from '../cardChanges';
import { readTypedAmount } from '../limits';
import { type Remedy, screenTypes } from './declinedTexts';
import { cardOf, type DeclinedTransaction, type Notice, readNotice } from './notice';

interface LimitSheet {
  index: number;
  /** As it is typed. */
  amount: string;
  error: string;
}

const initialState = {
  /** Each opening makes a new one. What was asked for another doesn't count any more. */
  notice: null as Notice | null,
  containerType: 'LOADING' as 'LOADING' | 'ERROR' | Remedy,
  headerType: 'ECOM_DISABLED' as 'ECOM_DISABLED' | 'LIMIT_EXCEEDED' | 'LIMIT_SAFE',
  isBtnLoading: false,
  /** What the customer is told to have saved. */
  saved: null as Remedy | null,
  controls: [] as ControlEntry[],
  amountLimitData: [] as LimitEntry[],
  limitSheet: null as LimitSheet | null,
};

type Data = typeof initialState;
type Store = StoreAccess<Data>;

/** Shows what the work answers, or the error view; neither on the page of another notice. */
async function attempt({ get, set }: Store, work: (notice: Notice) => Promise<Partial<Data>>) {
  const { notice } = get();
  if (!notice) return;
  const changes = await work(notice).catch((): Partial<Data> => ({ containerType: 'ERROR' }));
  set((now) => (now.notice === notice ? { ...changes, isBtnLoading: false } : {}));
}

const withAmount = (entry: LimitEntry, amount?: number): LimitEntry => ({
  ...entry,
  amount,
  amountText: amountTextOf(amount),
});

const getControls = (store: Store) => () =>
  attempt(store, async (notice) => {
    const card = await cardOf(notice);
    const answer = await card.getControls({
      validator: (data) => ControlsApiService.controlsValidator(data, notice),
      formatter: ControlsApiService.controlsFormatter,
    });
    // As the formatter makes them.
    return { controls: (answer as { uiData: ControlEntry[] }).uiData, containerType: 'CONTROLS' };
  });

const getLimits =
  (store: Store) =>
  (headerType: Data['headerType'] = 'LIMIT_EXCEEDED') => {
    store.set(() => ({ containerType: 'LOADING', saved: null }));
    return attempt(store, async ({ domain }) => {
      const amountLimitData = await Controls.getLimits({
        validator: ControlsApiService.limitsValidator,
        formatter: (profile) => ControlsApiService.limitsFormatter(profile, domain),
      });
      return { amountLimitData, containerType: 'LIMITS', headerType };
    });
  };

const setNotificationData = (store: Store) => (transaction: DeclinedTransaction) => {
  store.set(() => initialState);
  try {
    const notice = readNotice(transaction);
    store.set(() => ({ notice }));
    // `getDomain` knows the same reasons.
    const remedy = screenTypes[notice.declineReason as keyof typeof screenTypes];
    return remedy === 'LIMITS' ? getLimits(store)() : getControls(store)();
  } catch (error) {
    const type = EventLogger.errorTypes.ERROR;
    EventLogger.errorLog({ showMessage: false, funcName: 'setNotificationData', type, error });
    store.set(() => ({ containerType: 'ERROR' }));
  }
};

const onSelect =
  ({ set }: Store) =>
  (selected: number) =>
    set(({ controls }) => ({
      controls: controls.map((entry, index) =>
        index === selected ? { ...entry, enabled: !entry.enabled } : entry,
      ),
    }));

/** Switches all on, or off where all are on. */
const enabledAll =
  ({ set }: Store) =>
  () =>
    set(({ controls }) => {
      const enabled = !controls.every((entry) => entry.enabled);
      return { controls: controls.map((entry) => ({ ...entry, enabled })) };
    });

const save = (store: Store, remedy: Remedy, send: (notice: Notice) => Promise<unknown>) => {
  if (store.get().isBtnLoading) return;
  store.set(() => ({ isBtnLoading: true }));
  return attempt(store, async (notice) => {
    await send(notice);
    return { saved: remedy };
  });
};

const setControls = (store: Store) => () =>
  save(store, 'CONTROLS', async (notice) => {
    const flags = store.get().controls.map(({ id, enabled }) => [id, enabled]);
    const card = await cardOf(notice);
    await card.setControls({ controls: { [notice.domain]: Object.fromEntries(flags) } });
  });

const setLimits = (store: Store) => () =>
  save(store, 'LIMITS', () => Controls.setLimits(Controls.creteRequest(store.get().amountLimitData)));

const openModal =
  ({ set }: Store) =>
  (index: number) =>
    set(({ amountLimitData }) => ({
      limitSheet: { index, amount: String(amountLimitData[index].amount ?? ''), error: '' },
    }));

const changeAmount =
  ({ set }: Store) =>
  (amount: string) =>
    set(({ limitSheet }) => {
      const error =
        readTypedAmount(amount) >= 1 ? '' : `The minimum allowed transaction limit is ${getMoney(1)}`;
      return { limitSheet: limitSheet && { ...limitSheet, amount, error } };
    });

/** Takes the amount over into the list; "Save Changes" sends it. */
const onSavePress =
  ({ set }: Store) =>
  () =>
    set(({ limitSheet, amountLimitData }) => {
      if (!limitSheet || limitSheet.error) return {};
      const amount = readTypedAmount(limitSheet.amount) || undefined;
      return {
        amountLimitData: amountLimitData.map((entry, index) =>
          index === limitSheet.index ? withAmount(entry, amount) : entry,
        ),
        limitSheet: null,
      };
    });

const resetModal =
  ({ set }: Store) =>
  () =>
    set(() => ({ limitSheet: null }));

const closeSuccess =
  ({ set }: Store) =>
  () =>
    set(() => ({ saved: null }));

const clean =
  ({ set }: Store) =>
  () =>
    set(() => initialState);

const actions = {
  setNotificationData,
  getLimits,
  onSelect,
  enabledAll,
  setControls,
  setLimits,
  openModal,
  changeAmount,
  onSavePress,
  resetModal,
  closeSuccess,
  clean,
};

/** Behind the page that puts right what a payment was declined for. It holds one notice at a time. */
export const useInternationalDeclined = createStore<Data & ReturnType<typeof methodsOf>>((set, get) => ({
  ...initialState,
  ...methodsOf({ set, get }),
}));

function methodsOf(store: Store) {
  return createMethods(store, actions);
}

// Saving sends the whole list: what was changed elsewhere meanwhile must not be taken back by it.
const { getState, setState } = useInternationalDeclined;

cardChanges.addListener('controls', (change) => {
  const { notice, controls } = getState();
  if (!notice || !change || change.network !== notice.network) return;
  const flags = change.controls?.[notice.domain];
  setState({
    controls: controls.map((entry) => ({ ...entry, enabled: flags?.[entry.id] ?? entry.enabled })),
  });
});

cardChanges.addListener('limits', (change) =>
  setState(({ amountLimitData }) => ({
    amountLimitData: amountLimitData.map((entry) => {
      const [isChanged, amount] = checkInNested<number>(entry.updatePath, change);
      return isChanged ? withAmount(entry, amount) : entry;
    }),
  })),
);
