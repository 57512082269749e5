import { numberAt, objectAt } from '../../core/helpers/lookups';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { customersRecord } from '../../core/storage/customersRecord';
import { createSessionStore } from '../../core/stores/createSessionStore';

export const DRAFTS_KEY = 'applicationDrafts';

/** After the last key, until the phone keeps what was typed. */
const PAUSE = 300;
/** Nobody goes on after that with what they typed then. */
const SHELF_LIFE = 7 * 24 * 60 * 60 * 1000;

interface Kept {
  time: number;
  /** By the form's name. */
  forms: Readonly<Record<string, unknown>>;
}

const record = customersRecord<Kept>(DRAFTS_KEY, (kept) => {
  const [time, forms] = [numberAt('time', kept), objectAt('forms', kept)];
  return time && forms ? { time, forms } : undefined;
});

interface Drafts extends Pick<Kept, 'forms'> {
  /** Before that nothing takes the place of what the phone keeps. */
  isRead: boolean;
  /** Nobody needs these any more once the app has ended. */
  sent: readonly string[];
}

const useDrafts = createSessionStore<Drafts>(() => ({ forms: {}, isRead: false, sent: [] }));

/** Comes before the first form of a session. */
export async function readDrafts(): Promise<void> {
  const customerNo = GLOBAL_DATA.customerNo[0];
  if (useDrafts.getState().isRead || !customerNo) return;
  const kept = await record.read().catch(() => undefined);
  // The phone doesn't say.
  if (kept === undefined || GLOBAL_DATA.customerNo[0] !== customerNo) return;
  const isFresh = kept !== null && Date.now() - kept.time < SHELF_LIFE;
  // Something may have been typed before the phone answered.
  useDrafts.setState(({ forms }) => ({ isRead: true, forms: { ...(isFresh && kept.forms), ...forms } }));
  if (kept && !isFresh) await record.remove();
}

let timer: ReturnType<typeof setTimeout>;

/** Where the phone can't keep them, the forms are as safe as the app's process. */
function keepOnPhone(): void {
  clearTimeout(timer);
  const { forms, sent, isRead } = useDrafts.getState();
  if (!isRead) return;
  const unsent = Object.fromEntries(Object.entries(forms).filter(([name]) => !sent.includes(name)));
  const kept: Kept = { time: Date.now(), forms: unsent };
  // The applicant may have left by then.
  const customerNo = GLOBAL_DATA.customerNo[0];
  timer = setTimeout(() => record.write(kept, customerNo), PAUSE);
}

/**
 * What an applicant enters in one form, until it is sent. It outlives the page and the app: small phones end an app that
 * was left for a moment, and an error or an expired session leads through the sign-in again.
 */
export function createDraft<Values extends object>(name: string, empty: Values) {
  const from = ({ forms }: Drafts) => objectAt(name, forms);
  const laidOver = (entered: object | undefined): Values => ({ ...empty, ...entered });
  const get = () => laidOver(from(useDrafts.getState()));
  return {
    get,
    use: () => laidOver(useDrafts(from)),
    keep(changes: Partial<Values>): void {
      const before = get();
      if ((Object.keys(changes) as (keyof Values)[]).every((key) => changes[key] === before[key])) return;
      useDrafts.setState(({ forms, sent }) => ({
        forms: { ...forms, [name]: { ...before, ...changes } },
        sent: sent.filter((each) => each !== name),
      }));
      keepOnPhone();
    },
    markSent(): void {
      const { forms, sent } = useDrafts.getState();
      if (!forms[name] || sent.includes(name)) return;
      useDrafts.setState({ sent: [...sent, name] });
      keepOnPhone();
    },
  };
}
