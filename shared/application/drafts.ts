import { WEEK_MS } from '../../core/helpers/dates';
import { numberAt, objectAt } from '../../core/helpers/lookups';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { customersRecord } from '../../core/storage/customersRecord';
import { createSessionStore } from '../../core/stores/createSessionStore';

export const DRAFTS_KEY = 'applicationDrafts';

const DEBOUNCE_MS = 300;

interface Kept {
  time: number;
  /** Values of each form, by the name of the form. */
  forms: Readonly<Record<string, unknown>>;
}

const record = customersRecord<Kept>(DRAFTS_KEY, (kept) => {
  const [time, forms] = [numberAt('time', kept), objectAt('forms', kept)];
  return time && forms ? { time, forms } : undefined;
});

interface Drafts extends Pick<Kept, 'forms'> {
  /**
   * True after the stored drafts have been read. Until then, the app stores no drafts, because they would overwrite the
   * stored drafts.
   */
  isRead: boolean;
  /** Names of the forms that were sent. Their values stay in memory, but aren't stored on the phone. */
  sent: readonly string[];
}

const useDrafts = createSessionStore<Drafts>(() => ({ forms: {}, isRead: false, sent: [] }));

/** Reads the stored drafts. Call this function before the first form of a session opens. */
export async function readDrafts(): Promise<void> {
  const customerNo = GLOBAL_DATA.customerNo[0];
  if (useDrafts.getState().isRead || !customerNo) return;
  const kept = await record.read().catch(() => undefined);
  // Stops if the storage couldn't be read, or if another customer has logged in meanwhile.
  if (kept === undefined || GLOBAL_DATA.customerNo[0] !== customerNo) return;
  const isFresh = kept !== null && Date.now() - kept.time < WEEK_MS;
  // Values that were entered while the storage was being read replace the stored values.
  useDrafts.setState(({ forms }) => ({ isRead: true, forms: { ...(isFresh && kept.forms), ...forms } }));
  if (kept && !isFresh) await record.remove();
}

let timer: ReturnType<typeof setTimeout>;

/**
 * Stores all unsent drafts on the phone, with a debounce. If storing fails, the drafts stay in memory until the app
 * closes.
 */
function storeOnPhone(): void {
  clearTimeout(timer);
  const { forms, sent, isRead } = useDrafts.getState();
  if (!isRead) return;
  const unsent = Object.fromEntries(Object.entries(forms).filter(([name]) => !sent.includes(name)));
  const kept: Kept = { time: Date.now(), forms: unsent };
  // Reads the customer number now, because the customer may have logged out when the timer fires.
  const customerNo = GLOBAL_DATA.customerNo[0];
  timer = setTimeout(() => record.write(kept, customerNo), DEBOUNCE_MS);
}

/**
 * Creates a draft that holds the values of a form until they are sent. The draft survives a restart of the app and a
 * new login, because phones with little memory close apps in the background.
 */
export function createDraft<Values extends object>(name: string, empty: Values) {
  const from = ({ forms }: Drafts) => objectAt(name, forms);
  const withDefaults = (entered: object | undefined): Values => ({ ...empty, ...entered });
  const get = () => withDefaults(from(useDrafts.getState()));
  return {
    get,
    useData: () => withDefaults(useDrafts(from)),
    keep(changes: Partial<Values>): void {
      const before = get();
      if ((Object.keys(changes) as (keyof Values)[]).every((key) => changes[key] === before[key])) return;
      useDrafts.setState(({ forms, sent }) => ({
        forms: { ...forms, [name]: { ...before, ...changes } },
        sent: sent.filter((each) => each !== name),
      }));
      storeOnPhone();
    },
    markSent(): void {
      const { forms, sent } = useDrafts.getState();
      if (!forms[name] || sent.includes(name)) return;
      useDrafts.setState({ sent: [...sent, name] });
      storeOnPhone();
    },
  };
}
