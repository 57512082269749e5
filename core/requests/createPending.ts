import { useEffect, useRef } from 'react';
import { toast } from '../../platform/toast';
import { isSessionExpired } from '../errors/isSessionExpired';
import { useReturnToApp } from '../helpers/useReturnToApp';
import { useFocusEffect } from '../navigation/useFocusEffect';
import { useNavigation } from '../navigation/useNavigation';
import { duringSession } from '../session/duringSession';
import { onSessionEnd } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { customersRecord } from '../storage/customersRecord';
import { createStore } from '../stores/createStore';
import { pause, timeSince } from './patience';

/** Something that was set going, and of which nobody knows yet how it ends. */
export interface Pending {
  /** An order's number, or what else tells it from all others. */
  id: string;
  /** When it was set going, in milliseconds. */
  since: number;
}

/** "idle": nobody has paid it, and a customer who likes may pay anew; but it still could be paid. */
type Verdict = 'made' | 'not made' | 'idle' | undefined;

/** The kinds that outlive the app, by the names under which the phone keeps them. */
export const KEPT_PENDING = [
  'pendingOrders',
  'pendingRents',
  'pendingLoans',
  'pendingDeposits',
  'pendingRepayments',
  'pendingUpiPayments',
] as const;

interface Options<Item extends Pending, State> {
  /** What the company says of it now. */
  ask: (item: Item) => Promise<State>;
  /** What that means; undefined while nobody knows. `age`: milliseconds since it was set going. */
  judge: (state: State, item: Item, age: number) => Verdict;
  /**
   * Comes once, when it is over: marks readings old, and answers what a customer reads who is elsewhere by then.
   * Undefined: they see it where they are, or there is nothing to say.
   */
  end: (state: State, item: Item) => string | undefined;
  /** For orders, which may be paid while the app is closed. An item then holds number, subject, sum and time, no more. */
  keptAs?: (typeof KEPT_PENDING)[number];
}

/** What became of something earlier that is the same as what the customer asks for now. */
export type Earlier<Item, State> =
  | { is: 'made'; item: Item; state: State }
  /** `state`: what the company says, where it could be asked. */
  | { is: 'open'; item: Item; state?: State };

/** What nobody has paid on a gateway's page by then, in milliseconds, isn't paid any more. */
export const UNPAID_ENDS_AFTER = 30 * 60 * 1000;

/** As long as a page waits: at once, and then every two seconds for a quarter of a minute. */
const WAITED_FOR = [0, 2, 2, 2, 2, 2, 2, 2];
/** Seconds between the questions after that. */
const LATER = [5, 10, 20, 30, 60, 120, 300];
const A_WEEK = 7 * 24 * 60 * 60 * 1000;

/** A page that waits for the company's word. */
interface Waiting<State> {
  /** Then it shows what has come itself. */
  isInFront: () => boolean;
  /** Each word on the way there. */
  tell?: (state: State) => void;
  hear: (state: State | undefined) => void;
  fail: (error: unknown) => void;
}

/** One walk through the questions about an item. */
interface Asking<State> {
  waiting: Waiting<State>[];
  /** A caller who waits from now on needs a new walk. */
  hasAnswered: boolean;
}

function answer<State>(asking: Asking<State>, state: State | undefined): void {
  asking.hasAnswered = true;
  for (const { hear } of asking.waiting.splice(0)) hear(state);
}

/**
 * What was set going and isn't over: payments above all. Each is asked for until the company has said how it ended,
 * wherever the customer is by then, and nobody pays for the same thing again without hearing of it.
 *
 *     export const rents = createPending({ ask: askForRent, judge: …, end: …, keptAs: 'pendingRents' });
 *     rents.add({ id: orderNo, since: Date.now(), landlord, amount });  // before anything can cost something
 *     const state = await rents.follow(orderNo, navigation.isFocused);  // however its page has ended
 */
export function createPending<Item extends Pending, State>({
  ask,
  judge,
  end,
  keptAs,
}: Options<Item, State>) {
  const useItems = createStore<{ items: readonly Item[]; idle: readonly string[] }>(() => ({
    items: [],
    idle: [],
  }));
  const { getState, setState } = useItems;
  const record = keptAs && customersRecord<{ items: readonly Item[] }>(keptAs);
  const askings = new Map<string, Asking<State>>();
  const pages = new Set<{ takes: (item: Item) => boolean; take: (state: State, item: Item) => void }>();
  /** Made, and only a toast has said so: who missed it would pay a second time. */
  let unread: (Earlier<Item, State> & { is: 'made' })[] = [];
  let reading: Promise<void> | undefined;
  onSessionEnd(() => {
    askings.clear();
    unread = [];
    reading = undefined;
  });

  const isOpen = (id: string) => getState().items.some((item) => item.id === id);

  /** What the phone has kept since an earlier start of the app. */
  async function readKept(): Promise<void> {
    // Nobody's, once a session has ended. The next one reads its own.
    if (!GLOBAL_DATA.customerNo[0]) return;
    reading ??= (async () => {
      const kept = (await record?.read())?.items ?? [];
      const isMissing = ({ id, since }: Item) => !isOpen(id) && Date.now() - since < A_WEEK;
      const missing = kept.filter(isMissing);
      if (missing.length > 0) setState(({ items }) => ({ items: [...missing, ...items] }));
    })();
    return reading;
  }

  async function change(items: readonly Item[]): Promise<void> {
    setState(({ idle }) => ({ items, idle: idle.filter((id) => items.some((item) => item.id === id)) }));
    if (!record) return;
    // Past the session's end nothing is open, but still kept.
    await duringSession(readKept());
    const { items: all } = getState();
    await (all.length > 0 ? record.write({ items: all }) : record.remove());
  }

  function remove(id: string, state?: State): void {
    change(getState().items.filter((item) => item.id !== id));
    const asking = askings.get(id);
    askings.delete(id);
    if (asking) answer(asking, state);
  }

  /** Takes the company's word on an item; answers whether that is clear. */
  function settle(item: Item, state: State, isToldAnyway = false): Verdict {
    const verdict = judge(state, item, timeSince(item.since));
    if (!isOpen(item.id)) return verdict;
    if (verdict !== 'made' && verdict !== 'not made') {
      const others = getState().idle.filter((id) => id !== item.id);
      setState({ idle: verdict === 'idle' ? [...others, item.id] : others });
      return verdict;
    }
    const isTold = isToldAnyway || askings.get(item.id)?.waiting.some(({ isInFront }) => isInFront());
    remove(item.id, state);
    const text = end(state, item);
    if (isTold) return verdict;
    const page = [...pages].findLast(({ takes }) => takes(item));
    if (page) page.take(state, item);
    else if (text) {
      toast.show(text, 'long');
      if (verdict === 'made') unread = [...unread, { is: 'made', item, state }];
    }
    return verdict;
  }

  async function walk(item: Item, asking: Asking<State>): Promise<void> {
    let last: State | undefined;
    for (const [step, seconds] of [...WAITED_FOR, ...LATER].entries()) {
      await pause(seconds * 1000);
      // Over, or asked for anew.
      if (askings.get(item.id) !== asking) return;
      let verdict: Verdict;
      try {
        last = await ask(item);
        verdict = settle(item, last);
        if (!verdict) for (const { tell } of asking.waiting) tell?.(last);
      } catch (error) {
        // A question without an answer says nothing.
        if (isSessionExpired(error)) throw error;
      }
      if (!isOpen(item.id)) return;
      if (verdict || step >= WAITED_FOR.length - 1) answer(asking, last);
    }
    askings.delete(item.id);
  }

  function beginToAsk(item: Item): Asking<State> {
    const asking: Asking<State> = { waiting: [], hasAnswered: false };
    askings.set(item.id, asking);
    walk(item, asking).catch((error) => {
      askings.delete(item.id);
      for (const { fail } of asking.waiting) fail(error);
    });
    return asking;
  }

  /** For somebody who looks at what is open, perhaps for the first time since the app was closed. */
  async function askForAll(): Promise<void> {
    await readKept();
    for (const item of getState().items) if (!askings.has(item.id)) beginToAsk(item);
  }

  return {
    /** Comes before anything can cost something. */
    add: (item: Item): Promise<void> =>
      change([...getState().items.filter(({ id }) => id !== item.id), item]),

    /** For an order that was never made, or whose end was told elsewhere. */
    drop: (id: string): void => remove(id),

    /**
     * For a page that waits: the company's word once it is clear, or the last one after a quarter of a minute. The
     * questions go on after that. Who isn't `isInFront` by the end reads it wherever they are. `tell` hears what the
     * company says on the way.
     */
    async follow(
      id: string,
      isInFront: () => boolean = () => false,
      tell?: (state: State) => void,
    ): Promise<State | undefined> {
      // Its own page says it.
      if (isInFront()) unread = unread.filter(({ item }) => item.id !== id);
      await readKept();
      const item = getState().items.find((each) => each.id === id);
      if (!item) return undefined;
      const running = askings.get(id);
      const asking = running && !running.hasAnswered ? running : beginToAsk(item);
      return new Promise((hear, fail) => asking.waiting.push({ isInFront, tell, hear, fail }));
    },

    /**
     * Comes before the same thing is paid for: what was made meanwhile, or what is still open. Undefined: nothing is in
     * the way. What only a toast has told is answered once more, for half an hour.
     */
    async check(isSame: (item: Item) => boolean): Promise<Earlier<Item, State> | undefined> {
      await readKept();
      const told = unread.find(({ item }) => isSame(item) && timeSince(item.since) < UNPAID_ENDS_AFTER);
      unread = unread.filter((each) => each !== told);
      if (told) return told;
      const earlier = await Promise.all(
        getState()
          .items.filter(isSame)
          .map(async (item): Promise<Earlier<Item, State> | undefined> => {
            let state: State | undefined;
            try {
              state = await ask(item);
              const verdict = settle(item, state, true);
              if (verdict === 'made') return { is: 'made', item, state };
              if (verdict) return undefined;
            } catch (error) {
              if (isSessionExpired(error)) throw error;
            }
            return { is: 'open', item, state };
          }),
      );
      return earlier.find((each) => each?.is === 'made') ?? earlier.find((each) => each !== undefined);
    },

    /** What isn't over, for a page on which the same could be paid again. It is asked for whenever that is looked at. */
    use(isSame: (item: Item) => boolean): readonly Item[] {
      useFocusEffect(() => void askForAll());
      useReturnToApp(askForAll);
      const { items, idle } = useItems();
      return items.filter((item) => isSame(item) && !idle.includes(item.id));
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
