import { WEEK_MS } from '../helpers/dates';
import { numberAt, objectsAt, stringAt } from '../helpers/lookups';
import { serverTime } from '../helpers/serverTime';
import { dropAfterSignOut } from '../session/dropAfterSignOut';
import { onSessionEnd } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { customersRecord } from '../storage/customersRecord';
import { createSessionStore } from '../stores/createSessionStore';

/** Payment or other change whose result is unknown. */
export interface Pending {
  /** Unique id of the payment, such as the order number. */
  id: string;
  /** Time when the payment started, by `serverTime`. */
  since: number;
  /** Id and start time of the second payment, if the customer has agreed to pay for the same thing again. */
  paidAgain?: { by: string; at: number };
}

/** Storage keys of pending payments that are kept when the app closes. */
export const KEPT_PENDING = [
  'pendingOrders',
  'pendingRents',
  'pendingLoans',
  'pendingDeposits',
  'pendingRepayments',
  'pendingUpiPayments',
  'pendingOlderUpiPayments',
] as const;

/** Returns true if the stored data is valid. Another version of the app may have stored other data. */
const isPending = (kept: unknown): boolean =>
  stringAt('id', kept) !== undefined && numberAt('since', kept) !== undefined;

/**
 * Creates a list of the customer's pending payments. With `keptAs`, the list is also stored on the phone and restored
 * after a restart.
 */
export function createItems<Item extends Pending>(keptAs?: (typeof KEPT_PENDING)[number]) {
  const useItems = createSessionStore<{ items: readonly Item[]; idle: readonly string[] }>(() => ({
    items: [],
    idle: [],
  }));
  const { getState, setState } = useItems;
  const record =
    keptAs &&
    customersRecord(keptAs, (kept) => ({
      // This cast is only safe for `id` and `since`, which `isPending` has checked. Code that reads another field must
      // check that field.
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

  /**
   * Restores the pending payments that are stored on the phone. Returns false if the storage can't be read. Don't start
   * a new payment then, because an earlier one could still be pending.
   */
  async function readKept(): Promise<boolean> {
    // Without a logged-in customer, there are no payments to read.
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
    // After the session ends, the list in memory is empty and must not overwrite the stored payments.
    if (!GLOBAL_DATA.customerNo[0]) return;
    const { items: all } = getState();
    await (all.length > 0 ? record.write({ items: all }) : record.remove());
  }

  return { useItems, find, readKept, change };
}
