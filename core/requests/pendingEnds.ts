import { useEffect, useRef } from 'react';
import { toast } from '../../platform/toast';
import { formatDate, formatDateToDayOfMonthAndMonthName } from '../helpers/dates';
import { serverTime } from '../helpers/serverTime';
import { useNavigation } from '../navigation/useNavigation';
import { onSessionEnd } from '../session/endSession';
import type { Pending } from './pendingItems';
import { timeSince } from './timing';

/** How something ended that nobody could tell for a while. */
interface End<Item, State> {
  item: Item;
  state: State;
  isMade: boolean;
  /** What became of it: "paid". Undefined where a customer who is elsewhere needn't hear it. */
  text?: string;
}

/** Made, and the customer may not know it: they would pay a second time. */
interface Unread<Item, State> extends End<Item, State> {
  /** Since then, by `serverTime`. */
  at: number;
  /** By a toast. */
  wasTold: boolean;
}

/** As long as somebody may have missed a toast, in milliseconds. */
const MISSED_FOR = 30 * 60 * 1000;

/** Age in milliseconds from which a toast names the time, so that no one can show an old payment in a shop as new. */
const OLD_AFTER = 10 * 60 * 1000;

/** Returns " at 2:05 PM", or " on 5 March" if that isn't today. Returns "" for a payment of the last ten minutes. */
function timeIfOld(since: number): string {
  const now = serverTime();
  const [day, today] = [since, now].map(formatDateToDayOfMonthAndMonthName);
  if (day !== today) return ` on ${day}`;
  return now - since > OLD_AFTER ? ` at ${formatDate(new Date(since), 'h:mm A')}` : '';
}

/** Tells customers how things ended: on a page that says it itself, or wherever they are. */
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

  /** Whether a page that is in front says it. */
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

    /** The customer is about to be asked about it. */
    keepForQuestion: (end: End<Item, State>): void => keep(end, false),

    /** What was made and the customer may have missed. One who has paid again knows of it. */
    missed: (isSame: (item: Item) => boolean): Unread<Item, State>[] =>
      unread.filter(({ item, at }) => !item.paidAgain && isSame(item) && timeSince(at) < MISSED_FOR),

    /** Returns true if the customer has paid for the same again before the first payment was confirmed. */
    isPaidAgain: (id: string): boolean => unread.some(({ item }) => item.id === id && item.paidAgain),

    /** Notes in each item whether it is paid again. */
    note(update: (item: Item) => Item): void {
      unread = unread.map((each) => ({ ...each, item: update(each.item) }));
    },

    markRead(isIt: (item: Item) => boolean): void {
      unread = unread.filter(({ item }) => !isIt(item));
    },

    /** For a page that says itself how it ended, while it is in front. */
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
