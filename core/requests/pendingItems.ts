import { numberAt, objectsAt, stringAt } from '../helpers/lookups';
import { serverTime } from '../helpers/serverTime';
import { dropAfterSignOut } from '../session/dropAfterSignOut';
import { onSessionEnd } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { customersRecord } from '../storage/customersRecord';
import { createSessionStore } from '../stores/createSessionStore';

/** Something that was set going, and of which nobody knows yet how it ends. */
export interface Pending {
  /** An order's number, or what else tells it from all others. */
  id: string;
  /** When it was set going, by `serverTime`. */
  since: number;
  /** The customer has paid for the same once more, knowing of this one: by which payment, and when. */
  paidAgain?: { by: string; at: number };
}

/** The kinds that outlive the app, by the names under which the phone keeps them. */
export const KEPT_PENDING = [
  'pendingOrders',
  'pendingRents',
  'pendingLoans',
  'pendingDeposits',
  'pendingRepayments',
  'pendingUpiPayments',
  'pendingOlderUpiPayments',
] as const;

const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

/** Another version of the app may have kept something else. */
const isPending = (kept: unknown): boolean =>
  stringAt('id', kept) !== undefined && numberAt('since', kept) !== undefined;

/** What isn't over, for the customer who is signed in: also what the phone has kept since an earlier start of the app. */
export function createItems<Item extends Pending>(keptAs?: (typeof KEPT_PENDING)[number]) {
  const useItems = createSessionStore<{ items: readonly Item[]; idle: readonly string[] }>(() => ({
    items: [],
    idle: [],
  }));
  const { getState, setState } = useItems;
  const record =
    keptAs &&
    customersRecord(keptAs, (kept) => ({
      // Their own fields are looked at where they are used.
      items: (objectsAt('items', kept) ?? []).filter(isPending) as unknown as readonly Item[],
    }));
  let reading: Promise<boolean> | undefined;
  onSessionEnd(() => {
    reading = undefined;
  });

  const find = (id: string) => getState().items.find((item) => item.id === id);

  async function addKept(): Promise<boolean> {
    try {
      const kept = (await record?.read())?.items ?? [];
      const isMissing = ({ id, since }: Item) => !find(id) && serverTime() - since < WEEK_MS;
      const missing = kept.filter(isMissing);
      if (missing.length > 0) setState(({ items }) => ({ items: [...missing, ...items] }));
      return true;
    } catch {
      return false;
    }
  }

  /** Whether the phone has said what it keeps. Before that nothing new is paid, and nothing kept is replaced. */
  async function readKept(): Promise<boolean> {
    // Nobody's, once a session has ended. The next one reads its own.
    if (!GLOBAL_DATA.customerNo[0]) return true;
    reading ??= addKept();
    const asked = reading;
    const isRead = await asked;
    if (!isRead && reading === asked) reading = undefined;
    return isRead;
  }

  async function change(items: readonly Item[]): Promise<void> {
    setState(({ idle }) => ({ items, idle: idle.filter((id) => items.some((item) => item.id === id)) }));
    if (!record || !(await dropAfterSignOut(readKept()))) return;
    // Past the session's end nothing is open, but still kept.
    if (!GLOBAL_DATA.customerNo[0]) return;
    const { items: all } = getState();
    await (all.length > 0 ? record.write({ items: all }) : record.remove());
  }

  return { useItems, find, readKept, change };
}
