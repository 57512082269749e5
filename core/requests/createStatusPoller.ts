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
 * What a status means for the payment:
 * - "made": the payment was successful. This result is final.
 * - "not made": the payment has failed. This result is final.
 * - "paid": the money has arrived, but the order isn't complete yet.
 * - "idle": the customer hasn't paid yet, for example because they have closed the payment page. They may start a new
 *   payment, but this one could still be paid.
 * - undefined: the result is unknown, for example because the bank hasn't confirmed the payment yet.
 */
type Verdict = 'made' | 'not made' | 'paid' | 'idle' | undefined;

interface Options<Item extends Pending, State> {
  fetchStatus: (item: Item) => Promise<State>;
  /** Converts the status to a `Verdict`. `age` is the time since the payment started, in milliseconds. */
  outcomeOf: (state: State, item: Item, age: number) => Verdict;
  /**
   * Returns the name of the payment for dialogs and toasts, such as "₹ 400 to Raga Music". `state` is undefined if the
   * status couldn't be fetched. Leave `name` out if `onSettled` returns complete sentences for the toasts.
   */
  name?: (item: Item, state?: State) => string;
  /**
   * Called once when the result of a payment is final. Refetches the app's data and returns the result for the toast,
   * such as "paid", or undefined if no toast is needed.
   */
  onSettled: (state: State, item: Item) => string | undefined;
  /**
   * Key under which the phone stores the pending payments, so that the polling continues after a restart of the app.
   * Without a key, the payments are only kept in memory. Stored items may only contain the order number, the name, the
   * amount and the time.
   */
  keptAs?: (typeof KEPT_PENDING)[number];
}

/**
 * Earlier payment for the same purpose, such as the same bill. The app mentions this payment to the customer before
 * they pay again.
 */
interface Earlier<Item, State> {
  item: Item;
  /** True if the earlier payment was successful. False if its result is unknown. */
  isMade: boolean;
  /** Status of the earlier payment. Undefined if the status couldn't be fetched. */
  state?: State;
  /** True if a toast has already told the customer that the earlier payment was successful. */
  wasShown: boolean;
}

/**
 * Compares an earlier payment `item` with the payment that the customer is about to make. Returns true if both are for
 * the same thing:
 * - `is` "open": the earlier payment is pending. For a debt, such as a card bill, the amounts may differ.
 * - `is` "made": the earlier payment was successful. The amounts must be equal.
 */
export type IsSame<Item> = (item: Item, is: 'open' | 'made') => boolean;

/** Time after which an unpaid order on a payment gateway's page counts as failed, in milliseconds. */
export const UNPAID_ENDS_AFTER = 30 * 60 * 1000;

/** Delays before the first status requests, in seconds. `follow` waits for the result during this time. */
const FIRST_PAUSES = [0, 2, 2, 2, 2, 2, 2, 2];
/** Delays before the later status requests, in seconds. The last delay is repeated until the result is final. */
const LATER_PAUSES = [5, 10, 20, 30, 60, 120, 300];
const PAUSES = [...FIRST_PAUSES, ...LATER_PAUSES];

/** Page that has called `follow` and waits for the result of a payment. */
interface WaitingPage<State> {
  /** Returns true while the caller's page is visible. That page shows the result itself, so no toast is needed. */
  isInFront: () => boolean;
  /** Called with each status until the result is final. */
  onStatus?: (state: State) => void;
  resolve: (state: State | undefined) => void;
  reject: (error: unknown) => void;
}

/**
 * Polls the status of pending payments until their results are final, even if the customer leaves the page. Also warns
 * customers before they pay for the same thing twice.
 *
 * Example: a customer pays their rent on the web page of a payment gateway.
 *
 *     const rents = createStatusPoller({ fetchStatus, outcomeOf, onSettled, name, keptAs: 'pendingRents' });
 *
 *     if (!(await mayPay(rents, isSame, show))) return;                    // 1
 *     rents.add({ id: orderNo, since: serverTime(), landlordId, amount }); // 2
 *     // The customer pays on the gateway's page and returns to the app.
 *     const status = await rents.follow(orderNo, navigation.isFocused);    // 3
 *
 * 1. The customer taps Pay. `mayPay` (in `shared/payOnce/`) looks for earlier payments of the same rent. If there is a
 *    pending one, or a successful one that the customer may have missed, a dialog asks if they want to pay again.
 * 2. `add` adds the new payment to the pending payments before the gateway's page opens. If the app is closed while the
 *    customer pays, the polling continues after the next start, as soon as a page opens that calls `useData`.
 * 3. `follow` fetches the status every two seconds. After about 15 seconds without a final result, `follow` returns the
 *    last status, and the page can tell the customer that the payment is pending.
 * 4. The polling continues in the background, with longer and longer delays.
 * 5. As soon as the result is final, the payment is removed from the pending payments, and `onSettled` refetches the
 *    app's data. If the page that called `follow` is no longer visible, another visible page can show the result (see
 *    `useResult`). Otherwise, a toast shows the result.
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
   * Pages that wait for the result of a payment, by payment id. If the polling of a payment restarts, a new array
   * replaces the old one, so that the old polling loop notices the restart and stops.
   */
  const waitingPages = new Map<string, WaitingPage<State>[]>();
  /**
   * Earlier payments that the customer has agreed to pay again. `mayPay` stores them here, and `add` marks them with
   * `paidAgain` when the new payment starts.
   */
  let agreed: { ids: readonly string[]; isSame: IsSame<Item> } | undefined;
  onSessionEnd(() => {
    waitingPages.clear();
    agreed = undefined;
  });

  function resolvePages(pages: WaitingPage<State>[] = [], state: State | undefined): void {
    for (const { resolve } of pages.splice(0)) resolve(state);
  }

  /**
   * Call this function if a second payment (`id`) for the same thing has failed or hasn't been paid yet. `mayPay` then
   * warns about the first payment again.
   */
  function unmarkPaidAgain(id: string): void {
    const { items } = getState();
    const isPaidAgain = ({ paidAgain }: Item) => paidAgain?.by === id;
    const update = (item: Item) => (isPaidAgain(item) ? { ...item, paidAgain: undefined } : item);
    results.update(update);
    if (items.some(isPaidAgain)) change(items.map(update));
  }

  /** Removes a payment from the pending payments, and passes its status to the pages that wait for the result. */
  function remove(id: string, isMade: boolean, state?: State): void {
    if (!isMade) unmarkPaidAgain(id);
    change(getState().items.filter((item) => item.id !== id));
    const pages = waitingPages.get(id);
    waitingPages.delete(id);
    resolvePages(pages, state);
  }

  /**
   * Processes a new status of the payment `polled` and returns its verdict. Shows the result if it is final, unless the
   * customer sees a page that shows the result itself.
   */
  function settle(polled: Item, state: State, show = results.show): Verdict {
    const item = find(polled.id);
    const verdict = outcomeOf(state, item ?? polled, timeSince(polled.since));
    // The payment isn't pending any more, because another request has already returned the final result.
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
      // Stops if the result is already final, or if another call of `startPolling` has replaced this loop.
      if (!item || waitingPages.get(id) !== pages) return;
      let isIdle = false;
      try {
        last = await fetchStatus(item);
        isIdle = settle(item, last) === 'idle';
        if (!isIdle) for (const { onStatus } of pages) onStatus?.(last);
      } catch (error) {
        // Only an expired session stops the polling. After other errors, the polling continues, because the payment
        // itself may still succeed.
        if (isSessionExpired(error)) throw error;
      }
      // `follow` returns after about 15 seconds, or earlier if the customer hasn't paid yet. The polling continues in
      // the background.
      if (isIdle || step >= FIRST_PAUSES.length - 1) resolvePages(pages, last);
    }
  }

  /**
   * Polls the status of a payment, every two seconds at first and then less often. If the payment is already being
   * polled, this restarts the polling, and pages that wait for the result continue to wait.
   */
  function startPolling(id: string, page?: WaitingPage<State>): void {
    const pages = waitingPages.get(id)?.splice(0) ?? [];
    if (page) pages.push(page);
    waitingPages.set(id, pages);
    poll(id, pages).catch((error) => {
      for (const { reject } of pages.splice(0)) reject(error);
    });
  }

  /** Polls all pending payments, including those that were already pending when the app was closed. */
  async function pollAll(): Promise<void> {
    await readKept();
    for (const { id } of getState().items) startPolling(id);
  }

  /**
   * Fetches the status of a pending payment that the customer is about to repeat. If `isPatient` is false, waits at
   * most two seconds for the response.
   */
  async function fetchOpen(item: Item, isSame: IsSame<Item>, isPatient: boolean) {
    const request = fetchStatus(item).then((state) => ({ state }));
    const response = await (isPatient ? request : readAtPress(request)).catch((error): undefined => {
      if (isSessionExpired(error)) throw error;
    });
    const verdict =
      response &&
      settle(item, response.state, (result) => {
        // Shows no toast if the payment has failed, because the customer is already repeating it.
        if (!result.isMade) return;
        if (!isSame(item, 'made')) results.show(result);
        // If no page can show the successful payment, `mayPay` tells the customer about it before they pay again. A
        // toast isn't needed then.
        else if (!results.showOnPage(result)) results.keepForQuestion(result);
      });
    return { item, state: response?.state, verdict };
  }

  /**
   * Returns the earlier payments that the customer may be repeating by mistake. Returns null if the new payment must
   * not start, because the visible page has just shown that an earlier payment was successful.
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

  /** Resolves when the payment isn't pending any more. */
  const untilSettled = (id: string) =>
    new Promise<void>((resolve) => {
      const stop = useItems.subscribe(() => {
        if (find(id)) return;
        stop();
        resolve();
      });
    });

  return {
    /** Adds a pending payment. Call `add` before the customer can pay, because only added payments are polled. */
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
     * Returns true if the payment is pending, or if the customer has already agreed to repeat it. Use this function to
     * leave such payments out of the backend's list, so that the customer isn't asked twice about the same payment.
     */
    has: (id: string): boolean => find(id) !== undefined || results.isPaidAgain(id),

    /**
     * Removes a payment from the list of pending payments, for example because the customer has already seen its
     * result. Pass true as `isMade` if the payment was successful.
     */
    drop(id: string, isMade = false): void {
      results.forget((item) => item.id === id);
      remove(id, isMade);
    },

    /**
     * Stores a successful payment, so that `mayPay` asks before the customer repeats it. Use this function if the
     * result opens above a page that can start the same payment again.
     */
    noteMade: (item: Item, state: State): void => results.keepForQuestion({ item, state, isMade: true }),

    /**
     * Polls a payment and returns its final status. If the result isn't final after about 15 seconds, or if the
     * customer hasn't paid yet, returns the last status and continues to poll in the background. Returns undefined if
     * the payment isn't pending.
     *
     * Pass `isInFront` if your page shows the result. `isInFront` must return true while your page is visible, because
     * no toast is needed then. `onStatus` receives each earlier status.
     */
    async follow(
      id: string,
      isInFront: () => boolean = () => false,
      onStatus?: (state: State) => void,
    ): Promise<State | undefined> {
      // If the caller's page is visible, the customer sees the result there. The stored result is then removed, so that
      // `mayPay` doesn't tell the customer about it again.
      if (isInFront()) results.forget((item) => item.id === id);
      await readKept();
      if (!find(id)) return undefined;
      return new Promise((resolve, reject) => startPolling(id, { isInFront, onStatus, resolve, reject }));
    },

    /**
     * Returns true if the new payment may start. Calls `ask` for each earlier payment that `isSame` matches, if that
     * payment is pending, or if it was successful and the customer may not have noticed.
     *
     * `ask` shows a question and returns true if the customer wants to pay again. When `isOver` resolves, the result of
     * the earlier payment is final, so `ask` can close the question.
     *
     * Pages call `mayPay` of `shared/payOnce/` instead, which shows the questions in a dialog.
     */
    async mayPay(
      isSame: IsSame<Item>,
      ask: (earlier: Earlier<Item, State> & { name: string }, isOver: Promise<void>) => Promise<boolean>,
    ): Promise<boolean> {
      if (!(await readKept())) {
        toast.show('We couldn’t start this payment, so no money was debited. Please try again.', 'long');
        return false;
      }
      /**
       * Earlier payments that the customer has agreed to repeat, by id. The value is true if the customer knew that the
       * earlier payment was successful, and false if it was still pending when the customer agreed.
       */
      const agreedIds = new Map<string, boolean>();
      const isNew = ({ item: { id }, isMade }: Earlier<Item, State>) =>
        !agreedIds.has(id) || (isMade && !agreedIds.get(id));
      let all = await findEarlier(isSame, true);
      while (all) {
        const earlier = all.findLast(isNew);
        if (!earlier) {
          agreed = { ids: [...agreedIds.keys()], isSame };
          return true;
        }
        const { item, state, isMade } = earlier;
        if (!isMade) startPolling(item.id);
        const isOver = isMade ? new Promise<void>(() => {}) : untilSettled(item.id);
        const payAgain = await ask({ ...earlier, name: name?.(item, state) ?? '' }, isOver);
        if (!payAgain) return false;
        // The customer's answer applies to all earlier payments with the same status (pending or successful), so that
        // the app doesn't ask about each of them.
        for (const each of all) if (each.isMade === isMade) agreedIds.set(each.item.id, isMade);
        // Checks the earlier payments again, because a pending payment may have succeeded while the customer was
        // deciding.
        all = await findEarlier(isSame, false);
      }
      return false;
    },

    /**
     * Returns the pending payments for which `isOwn` returns true. Payments that the customer has started but not paid
     * are left out. Polls all pending payments each time the page gets the focus or the app returns to the foreground.
     */
    useData: (isOwn: (item: Item) => boolean): readonly Item[] => {
      useFocusEffect(() => void pollAll());
      useOnForeground(pollAll);
      const { items, idle } = useItems();
      return items.filter((item) => isOwn(item) && !idle.includes(item.id));
    },

    useResult: results.useResult,
  };
}
