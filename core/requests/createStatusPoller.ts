import { toast } from '../../platform/toast';
import { isSessionExpired } from '../errors/isSessionExpired';
import { useOnForeground } from '../helpers/useOnForeground';
import { useFocusEffect } from '../navigation/useFocusEffect';
import { onSessionEnd } from '../session/endSession';
import { createResults } from './paymentResults';
import { createItems, type KEPT_PENDING, type Pending } from './pendingItems';
import { readAtPress } from './readAtPress';
import { pause, timeSince } from './timing';

/**
 * State of a pending payment. "made": successful. "not made": failed. "paid": the money has arrived, but the order
 * isn't complete yet. "idle": not paid yet, so the customer may start a new payment, but this one could still be paid.
 * Undefined: unknown.
 */
type Verdict = 'made' | 'not made' | 'paid' | 'idle' | undefined;

interface Options<Item extends Pending, State> {
  fetchStatus: (item: Item) => Promise<State>;
  /**
   * Converts the status to a `Verdict`. Returns undefined if the result is unknown. `age` is the time since the payment
   * started, in milliseconds.
   */
  outcomeOf: (state: State, item: Item, age: number) => Verdict;
  /**
   * Returns the name of the payment for dialogs and toasts, such as "₹ 400 to Raga Music". Leave `name` out if the text
   * of `onSettled` already contains it. `state` is undefined if the status couldn't be fetched.
   */
  name?: (item: Item, state?: State) => string;
  /**
   * Called once when the result is final. Invalidates queries and returns the result for the toast, such as "paid".
   * Returns undefined if no toast is needed.
   */
  onSettled: (state: State, item: Item) => string | undefined;
  /**
   * Storage key for orders that the customer may pay while the app is closed. Store only the order number, the name,
   * the amount and the time in these items.
   */
  keptAs?: (typeof KEPT_PENDING)[number];
}

/** Earlier payment that the customer is about to repeat. */
interface Earlier<Item, State> {
  item: Item;
  /** True if the payment was successful. False if its result is unknown. */
  isMade: boolean;
  /** Status of the payment. Undefined if it couldn't be fetched. */
  state?: State;
  /** True if a toast has already shown the result. */
  wasShown: boolean;
}

/**
 * Returns true if the customer is about to repeat the earlier payment `item`. If `is` is "open", the payment is
 * pending, and for a debt the amount doesn't matter. If `is` is "made", the payment was successful and the amounts must
 * be equal.
 */
export type IsSame<Item> = (item: Item, is: 'open' | 'made') => boolean;

/** Time after which an unpaid order on a payment gateway's page counts as failed, in milliseconds. */
export const UNPAID_ENDS_AFTER = 30 * 60 * 1000;

/** Delays between the first requests, in seconds. A page waits for the result during this time. */
const FIRST_PAUSES = [0, 2, 2, 2, 2, 2, 2, 2];
/** Delays between the later requests, in seconds. The last delay is repeated. */
const LATER_PAUSES = [5, 10, 20, 30, 60, 120, 300];
const PAUSES = [...FIRST_PAUSES, ...LATER_PAUSES];

/** Page that waits for the result of a payment. */
interface WaitingPage<State> {
  /** Returns true if the page is visible. The page then shows the result itself, and no toast is needed. */
  isInFront: () => boolean;
  /** Called with each status until the result is final. */
  onStatus?: (state: State) => void;
  resolve: (state: State | undefined) => void;
  reject: (error: unknown) => void;
}

/**
 * Polls pending payments, and other changes whose result is unknown. Each payment is polled until its result is final,
 * even if the customer leaves the page. `mayPay` warns the customer before they pay for something twice.
 *
 *     export const rents = createStatusPoller({ fetchStatus, outcomeOf, onSettled, name, keptAs: 'pendingRents' });
 *     if (!(await mayPay(rents, isSame, show))) return;                 // from `shared/payOnce/`
 *     rents.add({ id: orderNo, since: serverTime(), landlord, amount });  // before the customer can pay
 *     const state = await rents.follow(orderNo, navigation.isFocused);  // after the payment page closes
 */
export function createStatusPoller<Item extends Pending, State>({
  fetchStatus,
  outcomeOf,
  name,
  onSettled,
  keptAs,
}: Options<Item, State>) {
  const { useItems, find, readKept, change } = createItems<Item>(keptAs);
  const { getState, setState } = useItems;
  const results = createResults(name);
  /**
   * Pages that wait for a result, by payment id. Each restart of the polling creates a new array, which stops the
   * earlier polling.
   */
  const waitingPages = new Map<string, WaitingPage<State>[]>();
  /** Earlier payments that the customer has agreed to pay again. */
  let agreed: { ids: readonly string[]; isSame: IsSame<Item> } | undefined;
  onSessionEnd(() => {
    waitingPages.clear();
    agreed = undefined;
  });

  function resolvePages(pages: WaitingPage<State>[] = [], state: State | undefined): void {
    for (const { resolve } of pages.splice(0)) resolve(state);
  }

  /**
   * Called if the payment `id` wasn't made. If this payment was a repetition, `mayPay` asks about the earlier payments
   * again.
   */
  function unmarkPaidAgain(id: string): void {
    const { items } = getState();
    const isPaidAgain = ({ paidAgain }: Item) => paidAgain?.by === id;
    const update = (item: Item) => (isPaidAgain(item) ? { ...item, paidAgain: undefined } : item);
    results.update(update);
    if (items.some(isPaidAgain)) change(items.map(update));
  }

  function remove(id: string, isMade: boolean, state?: State): void {
    if (!isMade) unmarkPaidAgain(id);
    change(getState().items.filter((item) => item.id !== id));
    const pages = waitingPages.get(id);
    waitingPages.delete(id);
    resolvePages(pages, state);
  }

  /**
   * Processes a new status of a payment and returns its verdict. If the result is final, removes the payment and
   * informs the customer.
   */
  function settle(asked: Item, state: State, show = results.show): Verdict {
    const item = find(asked.id);
    const verdict = outcomeOf(state, item ?? asked, timeSince(asked.since));
    if (!item) return verdict;
    const isMade = verdict === 'made';
    if (!isMade && verdict !== 'not made') {
      const others = getState().idle.filter((id) => id !== item.id);
      setState({ idle: verdict === 'idle' ? [...others, item.id] : others });
      if (verdict === 'idle') unmarkPaidAgain(item.id);
      return verdict;
    }
    const isShown = waitingPages.get(item.id)?.some(({ isInFront }) => isInFront());
    remove(item.id, isMade, state);
    const text = onSettled(state, item);
    if (!isShown) show({ item, state, isMade, text });
    return verdict;
  }

  async function poll(id: string, pages: WaitingPage<State>[]): Promise<void> {
    let last: State | undefined;
    for (let step = 0; ; step++) {
      await pause(1000 * (PAUSES[step] ?? PAUSES[PAUSES.length - 1]));
      const item = find(id);
      // Stops if the payment is finished or its polling was restarted.
      if (!item || waitingPages.get(id) !== pages) return;
      let isIdle = false;
      try {
        last = await fetchStatus(item);
        isIdle = settle(item, last) === 'idle';
        if (!isIdle) for (const { onStatus } of pages) onStatus?.(last);
      } catch (error) {
        // A failed request says nothing about the payment, so the polling continues.
        if (isSessionExpired(error)) throw error;
      }
      if (isIdle || step >= FIRST_PAUSES.length - 1) resolvePages(pages, last);
    }
  }

  /** Restarts the polling with short delays. Pages that are already waiting stay in the list. */
  function startPolling(id: string, page?: WaitingPage<State>): void {
    const pages = waitingPages.get(id)?.splice(0) ?? [];
    if (page) pages.push(page);
    waitingPages.set(id, pages);
    poll(id, pages).catch((error) => {
      for (const { reject } of pages.splice(0)) reject(error);
    });
  }

  /** Polls all pending payments, including those that were stored before the app was closed. */
  async function pollAll(): Promise<void> {
    await readKept();
    for (const { id } of getState().items) startPolling(id);
  }

  /**
   * Fetches the status of a payment that the customer is about to repeat. `isPatient` is false if the customer
   * shouldn't wait for a slow response.
   */
  async function fetchOpen(item: Item, isSame: IsSame<Item>, isPatient: boolean) {
    const request = fetchStatus(item).then((state) => ({ state }));
    const response = await (isPatient ? request : readAtPress(request)).catch((error): undefined => {
      if (isSessionExpired(error)) throw error;
    });
    const verdict =
      response &&
      settle(item, response.state, (result) => {
        if (!result.isMade) return;
        if (!isSame(item, 'made')) results.show(result);
        else if (!results.showOnPage(result)) results.keepForQuestion(result);
      });
    return { item, state: response?.state, verdict };
  }

  /**
   * Returns earlier payments that the customer should know about before paying again. Returns null if a visible page
   * already shows that one of them was successful.
   */
  async function findEarlier(
    isSame: IsSame<Item>,
    isPatient: boolean,
  ): Promise<Earlier<Item, State>[] | null> {
    const isSameMade = (item: Item) => isSame(item, 'made');
    const openPayments = getState().items.filter((item) => !item.paidAgain && isSame(item, 'open'));
    const fetched = await Promise.all(openPayments.map((item) => fetchOpen(item, isSame, isPatient)));
    const missed = results.missed(isSameMade);
    const isMissed = ({ id }: Item) => missed.some(({ item }) => item.id === id);
    if (fetched.some(({ item, verdict }) => verdict === 'made' && isSameMade(item) && !isMissed(item)))
      return null;
    const open = fetched.flatMap(({ item, state, verdict }) => {
      const isMade = verdict === 'paid';
      const isOpen = find(item.id) && verdict !== 'idle' && (!isMade || isSameMade(item));
      return isOpen ? { item, state, isMade, wasShown: false } : [];
    });
    return [...open, ...missed];
  }

  const untilSettled = (id: string) =>
    new Promise<void>((resolve) => {
      const stop = useItems.subscribe(() => {
        if (find(id)) return;
        stop();
        resolve();
      });
    });

  return {
    /** Adds a payment. Call `add` before the customer can pay, so that no payment is lost. */
    add(item: Item): Promise<void> {
      const { items } = getState();
      const again = agreed?.isSame(item, 'open') ? agreed.ids : [];
      const paidAgain = { by: item.id, at: item.since };
      const update = (each: Item) => (again.includes(each.id) ? { ...each, paidAgain } : each);
      agreed = undefined;
      results.update(update);
      const others = items.filter(({ id }) => id !== item.id).map(update);
      return change([...others, { ...item, paidAgain: find(item.id)?.paidAgain }]);
    },

    /**
     * Returns true if the payment is pending or if the customer has paid it again. `mayPay` already handles these
     * payments, so don't ask about them again if the backend also lists them.
     */
    has: (id: string): boolean => find(id) !== undefined || results.isPaidAgain(id),

    /** Removes a payment that was never made, or whose result the customer has already seen. */
    drop(id: string, isMade = false): void {
      results.forget((item) => item.id === id);
      remove(id, isMade);
    },

    /**
     * Stores a successful payment whose result was shown on top of another page, so that `mayPay` asks before the
     * customer pays for it again.
     */
    noteMade: (item: Item, state: State): void => results.keepForQuestion({ item, state, isMade: true }),

    /**
     * Waits for the result of a payment. Resolves with the final status, or with the last known status after about 15
     * seconds. The polling continues after that. If `isInFront` returns false at the end, a toast shows the result.
     * `onStatus` receives each status until then.
     */
    async follow(
      id: string,
      isInFront: () => boolean = () => false,
      onStatus?: (state: State) => void,
    ): Promise<State | undefined> {
      // The payment's own page shows the result, so `mayPay` doesn't need to mention it.
      if (isInFront()) results.forget((item) => item.id === id);
      await readKept();
      if (!find(id)) return undefined;
      return new Promise((resolve, reject) => startPolling(id, { isInFront, onStatus, resolve, reject }));
    },

    /**
     * Returns true if the customer may pay. If an earlier payment for this was successful or is pending, `ask` asks
     * the customer first. `isOver` resolves when the earlier payment's result is final. Pages use `mayPay` of
     * `shared/payOnce/` instead.
     */
    async mayPay(
      isSame: IsSame<Item>,
      ask: (earlier: Earlier<Item, State> & { name: string }, isOver: Promise<void>) => Promise<boolean>,
    ): Promise<boolean> {
      if (!(await readKept())) {
        toast.show('We couldn’t start this payment. Nothing was debited for it. Please try again.', 'long');
        return false;
      }
      /**
       * Payments that the customer has agreed to repeat, by id. The value is true if the customer knows that the
       * payment was successful.
       */
      const known = new Map<string, boolean>();
      const isNew = ({ item: { id }, isMade }: Earlier<Item, State>) =>
        !known.has(id) || (isMade && !known.get(id));
      let all = await findEarlier(isSame, true);
      while (all) {
        const earlier = all.findLast(isNew);
        if (!earlier) {
          agreed = { ids: [...known.keys()], isSame };
          return true;
        }
        const { item, state, isMade } = earlier;
        if (!isMade) startPolling(item.id);
        const isOver = isMade ? new Promise<void>(() => {}) : untilSettled(item.id);
        const payAgain = await ask({ ...earlier, name: name?.(item, state) ?? '' }, isOver);
        if (!payAgain) return false;
        // The customer's answer applies to all successful payments, or to all pending payments.
        for (const each of all) if (each.isMade === isMade) known.set(each.item.id, isMade);
        all = await findEarlier(isSame, false);
      }
      return false;
    },

    /**
     * Returns the pending payments that could be paid again on this page. Their status is fetched each time the page
     * gets the focus or the app returns to the foreground.
     */
    use(isOwn: (item: Item) => boolean): readonly Item[] {
      useFocusEffect(() => void pollAll());
      useOnForeground(pollAll);
      const { items, idle } = useItems();
      return items.filter((item) => isOwn(item) && !idle.includes(item.id));
    },

    useResult: results.useResult,
  };
}
