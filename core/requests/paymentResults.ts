import { useEffect, useRef } from 'react';
import { toast } from '../../platform/toast';
import { formatDate, formatDateToDayOfMonthAndMonthName } from '../helpers/dates';
import { serverTime } from '../helpers/serverTime';
import { useNavigation } from '../navigation/useNavigation';
import { onSessionEnd } from '../session/endSession';
import type { Pending } from './pendingItems';
import { timeSince } from './timing';

/** Final result of a payment that was pending. */
interface Result<Item, State> {
  item: Item;
  state: State;
  isMade: boolean;
  /** Result for the toast, such as "paid". Undefined if no toast is needed. */
  text?: string;
}

/** Successful payment that the customer may not know about, so they could pay twice. */
interface Unread<Item, State> extends Result<Item, State> {
  /** Time of the result, by `serverTime`. */
  at: number;
  /** True if a toast has shown the result. */
  wasShown: boolean;
}

/**
 * Time after a toast, in milliseconds. During this time, the customer is asked before paying again, because they may
 * have missed the toast.
 */
const ASK_AGAIN_FOR_MS = 30 * 60 * 1000;

/**
 * Age of a payment from which its toast contains the time, in milliseconds. Without the time, the toast of an old
 * payment could be shown in a shop as proof of a new one.
 */
const OLD_AFTER_MS = 10 * 60 * 1000;

/** Returns " at 2:05 PM", or " on 5 March" if that isn't today. Returns "" for a payment of the last ten minutes. */
function timeIfOld(since: number): string {
  const now = serverTime();
  const [day, today] = [since, now].map(formatDateToDayOfMonthAndMonthName);
  if (day !== today) return ` on ${day}`;
  return now - since > OLD_AFTER_MS ? ` at ${formatDate(new Date(since), 'h:mm A')}` : '';
}

/** Creates the functions that show the results of payments: on the page that handles them, or in a toast. */
export function createResults<Item extends Pending, State>(name?: (item: Item, state?: State) => string) {
  const pages = new Set<{ takes: (item: Item) => boolean; take: (state: State, item: Item) => void }>();
  let unread: Unread<Item, State>[] = [];
  onSessionEnd(() => {
    unread = [];
  });

  /** Returns the text of the toast: "₹ 400 to Raga Music at 2:05 PM: paid". */
  function toastTextOf({ item, state, isMade, text }: Result<Item, State>): string | undefined {
    if (!text || !name) return text;
    const paid = name(item, state);
    const time = timeIfOld(item.since);
    if (!item.paidAgain) return `${paid}${time}: ${text}`;
    return isMade
      ? `${paid}: you may have paid twice. Your earlier payment${time} was successful.`
      : `${paid}${time} (your earlier payment): ${text}`;
  }

  const store = (result: Result<Item, State>, wasShown: boolean): void => {
    unread = [...unread, { ...result, at: serverTime(), wasShown }];
  };

  /** Passes the result to a visible page that shows it. Returns false if there is no such page. */
  function showOnPage({ item, state }: Result<Item, State>): boolean {
    const page = [...pages].findLast(({ takes }) => takes(item));
    page?.take(state, item);
    return page !== undefined;
  }

  return {
    showOnPage,

    show(result: Result<Item, State>): void {
      const { isMade } = result;
      const text = showOnPage(result) ? undefined : toastTextOf(result);
      if (!text) return;
      toast.show(text, 'long');
      if (isMade) store(result, true);
    },

    /** Stores a result without a toast, because the customer is about to be asked about it. */
    keepForQuestion: (result: Result<Item, State>): void => store(result, false),

    /**
     * Returns successful payments that the customer may have missed. Payments that the customer has already repeated
     * are left out.
     */
    missed: (isSame: (item: Item) => boolean): Unread<Item, State>[] =>
      unread.filter(({ item, at }) => !item.paidAgain && isSame(item) && timeSince(at) < ASK_AGAIN_FOR_MS),

    /** Returns true if the customer has repeated the payment before its result was known. */
    isPaidAgain: (id: string): boolean => unread.some(({ item }) => item.id === id && item.paidAgain),

    /** Updates the stored payments, for example to mark them as paid again. */
    update(update: (item: Item) => Item): void {
      unread = unread.map((each) => ({ ...each, item: update(each.item) }));
    },

    forget(isRead: (item: Item) => boolean): void {
      unread = unread.filter(({ item }) => !isRead(item));
    },

    /** Passes results to this page while it is focused, so that the page shows them instead of a toast. */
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
