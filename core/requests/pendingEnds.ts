import { useEffect, useRef } from 'react';
import { toast } from '../../platform/toast';
import { formatDate, formatDateToDayOfMonthAndMonthName } from '../helpers/dates';
import { serverTime } from '../helpers/serverTime';
import { useNavigation } from '../navigation/useNavigation';
import { onSessionEnd } from '../session/endSession';
import type { Pending } from './pendingItems';
import { timeSince } from './timing';

/** Final result of a payment that was pending. */
interface End<Item, State> {
  item: Item;
  state: State;
  isMade: boolean;
  /** Result for the toast, such as "paid". Undefined if no toast is needed. */
  text?: string;
}

/** Successful payment that the customer may not know about, so they could pay twice. */
interface Unread<Item, State> extends End<Item, State> {
  /** Time of the result, by `serverTime`. */
  at: number;
  /** True if a toast has shown the result. */
  wasTold: boolean;
}

/**
 * Time after a toast, in milliseconds. During this time, the customer is asked before paying again, because they may
 * have missed the toast.
 */
const MISSED_FOR = 30 * 60 * 1000;

/**
 * Age of a payment from which its toast contains the time, in milliseconds. Without the time, the toast of an old
 * payment could be shown in a shop as proof of a new one.
 */
const OLD_AFTER = 10 * 60 * 1000;

/** Returns " at 2:05 PM", or " on 5 March" if that isn't today. Returns "" for a payment of the last ten minutes. */
function timeIfOld(since: number): string {
  const now = serverTime();
  const [day, today] = [since, now].map(formatDateToDayOfMonthAndMonthName);
  if (day !== today) return ` on ${day}`;
  return now - since > OLD_AFTER ? ` at ${formatDate(new Date(since), 'h:mm A')}` : '';
}

/** Creates the functions that show the results of payments: on the page that handles them, or in a toast. */
export function createEnds<Item extends Pending, State>(name?: (item: Item, state?: State) => string) {
  const pages = new Set<{ takes: (item: Item) => boolean; take: (state: State, item: Item) => void }>();
  let unread: Unread<Item, State>[] = [];
  onSessionEnd(() => {
    unread = [];
  });

  /** Returns the text of the toast: "₹ 400 to Raga Music at 2:05 PM: paid". */
  function wordsFor({ item, state, isMade, text }: End<Item, State>): string | undefined {
    if (!text || !name) return text;
    const paid = name(item, state);
    const time = timeIfOld(item.since);
    if (!item.paidAgain) return `${paid}${time}: ${text}`;
    return isMade
      ? `${paid} may have gone through twice: the earlier one${time} was successful.`
      : `${paid}${time} (the earlier one): ${text}`;
  }

  const keep = (end: End<Item, State>, wasTold: boolean): void => {
    unread = [...unread, { ...end, at: serverTime(), wasTold }];
  };

  /** Passes the result to a visible page that shows it. Returns false if there is no such page. */
  function tellOnPage({ item, state }: End<Item, State>): boolean {
    const page = [...pages].findLast(({ takes }) => takes(item));
    page?.take(state, item);
    return page !== undefined;
  }

  return {
    tellOnPage,

    tell(end: End<Item, State>): void {
      const { isMade } = end;
      const words = tellOnPage(end) ? undefined : wordsFor(end);
      if (!words) return;
      toast.show(words, 'long');
      if (isMade) keep(end, true);
    },

    /** Stores a result without a toast, because the customer is about to be asked about it. */
    keepForQuestion: (end: End<Item, State>): void => keep(end, false),

    /**
     * Returns successful payments that the customer may have missed. Payments that the customer has already repeated
     * are left out.
     */
    missed: (isSame: (item: Item) => boolean): Unread<Item, State>[] =>
      unread.filter(({ item, at }) => !item.paidAgain && isSame(item) && timeSince(at) < MISSED_FOR),

    /** Returns true if the customer has repeated the payment before its result was known. */
    isPaidAgain: (id: string): boolean => unread.some(({ item }) => item.id === id && item.paidAgain),

    /** Updates the stored payments, for example to mark them as paid again. */
    note(update: (item: Item) => Item): void {
      unread = unread.map((each) => ({ ...each, item: update(each.item) }));
    },

    markRead(isIt: (item: Item) => boolean): void {
      unread = unread.filter(({ item }) => !isIt(item));
    },

    /** Passes results to this page while it is focused, so that the page shows them instead of a toast. */
    useEnd(isOwn: (item: Item) => boolean, take: (state: State, item: Item) => void): void {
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
