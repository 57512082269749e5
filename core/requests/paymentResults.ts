import { useEffect, useRef } from 'react';
import { toast } from '../../platform/toast';
import { formatDate, formatDateToDayOfMonthAndMonthName } from '../helpers/dates';
import { serverTime } from '../helpers/serverTime';
import { useNavigation } from '../navigation/useNavigation';
import { onSessionEnd } from '../session/endSession';
import type { Pending } from './pendingItems';
import { timeSince } from './timing';

interface Result<Item, State> {
  item: Item;
  state: State;
  isMade: boolean;
  /** End of the toast's text, such as "paid" in "₹ 400 to Ravi: paid". Undefined if no toast is needed. */
  text?: string;
}

/** Successful payment whose result the customer may have missed, so they could pay a second time. */
interface Unread<Item, State> extends Result<Item, State> {
  /** Time when the app received the result, by `serverTime`. */
  at: number;
  /**
   * True if a toast has shown the result. False if there was no toast, because the dialog of `mayPay` tells the
   * customer about the payment.
   */
  wasShown: boolean;
}

/**
 * Time after a successful payment, in milliseconds. If the customer repeats the payment within this time, `mayPay` asks
 * first, because the customer may have missed the toast.
 */
const ASK_AGAIN_FOR_MS = 30 * 60 * 1000;

/**
 * Age in milliseconds after which the toast about a payment also shows the payment's time. Otherwise, a customer could
 * show an old toast in a shop and pretend that they have just paid.
 */
const OLD_AFTER_MS = 10 * 60 * 1000;

/**
 * Returns the time of a payment for its toast: " at 2:05 PM", or " on 5 March" if the payment wasn't made today.
 * Returns "" if the payment is less than ten minutes old.
 */
function timeIfOld(since: number): string {
  const now = serverTime();
  const [day, today] = [since, now].map(formatDateToDayOfMonthAndMonthName);
  if (day !== today) return ` on ${day}`;
  return now - since > OLD_AFTER_MS ? ` at ${formatDate(new Date(since), 'h:mm A')}` : '';
}

/**
 * Creates the functions that tell the customer the final results of payments.
 *
 * Example: a customer pays ₹ 400 to Ravi and leaves the page. A minute later, the bank confirms the payment.
 *
 * 1. `show` looks for a visible page that shows results of this kind, such as the payment history. Pages register for
 *    results with `useResult`.
 * 2. If there is no such page, a toast says "₹ 400 to Ravi: paid", and the payment is stored in `unread`, because the
 *    customer may have missed the toast.
 * 3. If the customer is about to pay ₹ 400 to Ravi again within half an hour, `missed` returns the first payment. The
 *    app then asks if they want to pay a second time.
 */
export function createResults<Item extends Pending, State>(name?: (item: Item, state?: State) => string) {
  const pages = new Set<{ takes: (item: Item) => boolean; take: (state: State, item: Item) => void }>();
  let unread: Unread<Item, State>[] = [];
  onSessionEnd(() => {
    unread = [];
  });

  /** Returns the text of the toast, such as "₹ 400 to Raga Music at 2:05 PM: paid". */
  function toastTextOf({ item, state, isMade, text }: Result<Item, State>): string | undefined {
    if (!text || !name) return text;
    const paid = name(item, state);
    const time = timeIfOld(item.since);
    if (!item.paidAgain) return `${paid}${time}: ${text}`;
    return isMade
      ? `${paid}: the earlier one${time} was successful.`
      : `${paid}${time} (your earlier payment): ${text}`;
  }

  const store = (result: Result<Item, State>, wasShown: boolean): void => {
    unread = [...unread, { ...result, at: serverTime(), wasShown }];
  };

  /**
   * Passes the result to the visible page that has registered for it with `useResult`. Returns false if there is none.
   */
  function showOnPage({ item, state }: Result<Item, State>): boolean {
    const page = [...pages].findLast(({ takes }) => takes(item));
    page?.take(state, item);
    return page !== undefined;
  }

  return {
    showOnPage,

    /** Shows the result on a visible page, or in a toast if no page shows it. */
    show(result: Result<Item, State>): void {
      const { isMade } = result;
      const text = showOnPage(result) ? undefined : toastTextOf(result);
      if (!text) return;
      toast.show(text, 'long');
      if (isMade) store(result, true);
    },

    /**
     * Stores a successful payment without showing a toast, because `mayPay` will tell the customer about the payment.
     */
    keepForQuestion: (result: Result<Item, State>): void => store(result, false),

    /**
     * Returns the successful payments of the last half hour whose result the customer may have missed. Payments that
     * the customer has already agreed to repeat are left out.
     */
    missed: (isSame: (item: Item) => boolean): Unread<Item, State>[] =>
      unread.filter(({ item, at }) => !item.paidAgain && isSame(item) && timeSince(at) < ASK_AGAIN_FOR_MS),

    /** Returns true if the customer has agreed to repeat this successful payment. */
    isPaidAgain: (id: string): boolean => unread.some(({ item }) => item.id === id && item.paidAgain),

    /** Changes the payments in `unread`, for example to set `paidAgain` when the customer repeats a payment. */
    update(update: (item: Item) => Item): void {
      unread = unread.map((each) => ({ ...each, item: update(each.item) }));
    },

    /** Removes payments from `unread`. `isRead` returns true for the payments whose result the customer has seen. */
    forget(isRead: (item: Item) => boolean): void {
      unread = unread.filter(({ item }) => !isRead(item));
    },

    /**
     * Passes the results of this page's payments to `take` while the page is focused, instead of showing a toast.
     * `isOwn` returns true for this page's payments.
     */
    useResult(isOwn: (item: Item) => boolean, take: (state: State, item: Item) => void): void {
      const navigation = useNavigation();
      const newest = useRef({ isOwn, take });
      useEffect(() => {
        newest.current = { isOwn, take };
      });
      useEffect(() => {
        const page = {
          takes: (item: Item) => navigation.isFocused() && newest.current.isOwn(item),
          take: (state: State, item: Item) => newest.current.take(state, item),
        };
        pages.add(page);
        return () => {
          pages.delete(page);
        };
      }, [navigation]);
    },
  };
}
