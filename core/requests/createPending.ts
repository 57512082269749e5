import { isSessionExpired } from '../errors/isSessionExpired';
import { useReturnToApp } from '../helpers/useReturnToApp';
import { useFocusEffect } from '../navigation/useFocusEffect';
import { duringSession } from '../session/duringSession';
import { onSessionEnd } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { customersRecord } from '../storage/customersRecord';
import { createStore } from '../stores/createStore';
import { pause, timeSince } from './patience';
import { createEnds } from './pendingEnds';

/** Something that was set going, and of which nobody knows yet how it ends. */
export interface Pending {
  /** An order's number, or what else tells it from all others. */
  id: string;
  /** When it was set going, in milliseconds. */
  since: number;
  /** When the customer has paid for the same once more, knowing of this one. */
  paidAgainAt?: number;
}

/**
 * "paid": the money has arrived, and what it is for hasn't yet. "idle": nobody has paid it, and a customer who likes may
 * pay anew; but it still could be paid.
 */
type Verdict = 'made' | 'not made' | 'paid' | 'idle' | undefined;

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

interface Options<Item extends Pending, State> {
  /** What the company says of it now. */
  ask: (item: Item) => Promise<State>;
  /** What that means; undefined while nobody knows. `age`: milliseconds since it was set going. */
  judge: (state: State, item: Item, age: number) => Verdict;
  /**
   * What the customer has paid, as questions and toasts call it: "₹ 400 to Raga Music". Left out where `end` says that,
   * too. `state`: absent where the company couldn't be asked.
   */
  name?: (item: Item, state?: State) => string;
  /**
   * Comes once, when it is over: marks readings old, and answers what became of it, "paid", for a customer who is
   * elsewhere by then. Undefined: they see it where they are, or there is nothing to say.
   */
  end: (state: State, item: Item) => string | undefined;
  /** For orders, which may be paid while the app is closed. An item then holds number, subject, sum and time, no more. */
  keptAs?: (typeof KEPT_PENDING)[number];
}

/** Something earlier that is the same as what the customer asks for now. */
export interface Earlier<Item, State> {
  item: Item;
  name: string;
  /** Otherwise nobody knows yet how it ends. */
  isMade: boolean;
  /** What the company says of it, where it could be asked. */
  state?: State;
  /** A toast has said so before. */
  wasTold: boolean;
}

/**
 * Whether an earlier one is the same as what the customer asks for now. Of one debt any payment that is still open could
 * pay it, and only the same sum says that it was paid already.
 */
export type IsSame<Item> = (item: Item, is: 'open' | 'made') => boolean;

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

/**
 * What was set going and isn't over: payments above all. Each is asked for until the company has said how it ended,
 * wherever the customer is by then, and nobody pays for the same thing again without hearing of it.
 *
 *     export const rents = createPending({ ask: askForRent, judge: …, name: …, end: …, keptAs: 'pendingRents' });
 *     if (!(await mayPay(rents, isSame, show))) return;                 // of `shared/payOnce/`
 *     rents.add({ id: orderNo, since: Date.now(), landlord, amount });  // before anything can cost something
 *     const state = await rents.follow(orderNo, navigation.isFocused);  // however its page has ended
 */
export function createPending<Item extends Pending, State>({
  ask,
  judge,
  name,
  end,
  keptAs,
}: Options<Item, State>) {
  const useItems = createStore<{ items: readonly Item[]; idle: readonly string[] }>(() => ({
    items: [],
    idle: [],
  }));
  const { getState, setState } = useItems;
  const record = keptAs && customersRecord<{ items: readonly Item[] }>(keptAs);
  const ends = createEnds(name);
  /** Who waits for each item. The list is a new one whenever the questions begin anew. */
  const askings = new Map<string, Waiting<State>[]>();
  let reading: Promise<void> | undefined;
  onSessionEnd(() => {
    askings.clear();
    reading = undefined;
  });

  const find = (id: string) => getState().items.find((item) => item.id === id);

  /** What the phone has kept since an earlier start of the app. */
  async function readKept(): Promise<void> {
    // Nobody's, once a session has ended. The next one reads its own.
    if (!GLOBAL_DATA.customerNo[0]) return;
    reading ??= (async () => {
      const kept = (await record?.read())?.items ?? [];
      const isMissing = ({ id, since }: Item) => !find(id) && Date.now() - since < A_WEEK;
      const missing = kept.filter(isMissing);
      if (missing.length > 0) setState(({ items }) => ({ items: [...missing, ...items] }));
    })();
    return reading;
  }

  async function change(items: readonly Item[]): Promise<void> {
    setState(({ idle }) => ({ items, idle: idle.filter((id) => items.some((item) => item.id === id)) }));
    if (!record) return;
    await duringSession(readKept());
    // Past the session's end nothing is open, but still kept.
    if (!GLOBAL_DATA.customerNo[0]) return;
    const { items: all } = getState();
    await (all.length > 0 ? record.write({ items: all }) : record.remove());
  }

  function answer(waiting: Waiting<State>[] = [], state: State | undefined): void {
    for (const { hear } of waiting.splice(0)) hear(state);
  }

  function remove(id: string, state?: State): void {
    change(getState().items.filter((item) => item.id !== id));
    const waiting = askings.get(id);
    askings.delete(id);
    answer(waiting, state);
  }

  /** Takes the company's word on an item; answers what it means. */
  function settle(asked: Item, state: State, tell = ends.tell): Verdict {
    const verdict = judge(state, asked, timeSince(asked.since));
    const item = find(asked.id);
    if (!item) return verdict;
    if (verdict !== 'made' && verdict !== 'not made') {
      const others = getState().idle.filter((id) => id !== item.id);
      setState({ idle: verdict === 'idle' ? [...others, item.id] : others });
      return verdict;
    }
    const isShown = askings.get(item.id)?.some(({ isInFront }) => isInFront());
    remove(item.id, state);
    const text = end(state, item);
    if (!isShown) tell({ item, state, isMade: verdict === 'made', text });
    return verdict;
  }

  async function walk(id: string, waiting: Waiting<State>[]): Promise<void> {
    let last: State | undefined;
    for (const [step, seconds] of [...WAITED_FOR, ...LATER].entries()) {
      await pause(seconds * 1000);
      const item = find(id);
      // Over, or asked for anew.
      if (!item || askings.get(id) !== waiting) return;
      let isIdle = false;
      try {
        last = await ask(item);
        isIdle = settle(item, last) === 'idle';
        if (!isIdle) for (const { tell } of waiting) tell?.(last);
      } catch (error) {
        // A question without an answer says nothing.
        if (isSessionExpired(error)) throw error;
      }
      if (isIdle || step >= WAITED_FOR.length - 1) answer(waiting, last);
    }
  }

  /** Begins the questions anew, also for the pages that wait already. */
  function beginToAsk(id: string, page?: Waiting<State>): void {
    const waiting = askings.get(id)?.splice(0) ?? [];
    if (page) waiting.push(page);
    askings.set(id, waiting);
    walk(id, waiting).catch((error) => {
      for (const { fail } of waiting.splice(0)) fail(error);
    });
  }

  /** For somebody who looks at what is open, perhaps for the first time since the app was closed. */
  async function askForAll(): Promise<void> {
    await readKept();
    for (const { id } of getState().items) beginToAsk(id);
  }

  /** Asks for one that the customer is about to pay again. What wasn't made is in nobody's way. */
  async function look(item: Item, isSame: IsSame<Item>) {
    const known: { item: Item; state?: State; verdict?: Verdict } = { item };
    try {
      known.state = await ask(item);
      known.verdict = settle(item, known.state, (ended) => {
        if (!ended.isMade) return;
        if (isSame(item, 'made')) ends.keepForQuestion(ended);
        else ends.tell(ended);
      });
    } catch (error) {
      if (isSessionExpired(error)) throw error;
    }
    return known;
  }

  const untilOver = (id: string) =>
    new Promise<void>((resolve) => {
      const stop = useItems.subscribe(() => {
        if (find(id)) return;
        stop();
        resolve();
      });
    });

  return {
    /** Comes before anything can cost something. */
    add(item: Item): Promise<void> {
      const { paidAgainAt } = find(item.id) ?? {};
      return change([
        ...getState().items.filter(({ id }) => id !== item.id),
        paidAgainAt ? { ...item, paidAgainAt } : item,
      ]);
    },

    /** For an order that was never made, or whose end was told elsewhere. */
    drop: (id: string): void => remove(id),

    /** Its end was told over another page, on which the same may be about to be paid: that press asks. */
    noteMade: (item: Item, state: State): void => ends.keepForQuestion({ item, state, isMade: true }),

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
      if (isInFront()) ends.markRead((item) => item.id === id);
      await readKept();
      if (!find(id)) return undefined;
      return new Promise((hear, fail) => beginToAsk(id, { isInFront, tell, hear, fail }));
    },

    /**
     * Whether the customer pays, though the same was paid before or may have been: `askThem` hears of it. Its answer is
     * undefined where they haven't said, or the company's word came first (`isOver`). For pages there is `mayPay` of
     * `shared/payOnce/`.
     */
    async mayPay(
      isSame: IsSame<Item>,
      askThem: (earlier: Earlier<Item, State>, isOver: Promise<void>) => Promise<boolean | undefined>,
    ): Promise<boolean> {
      await readKept();
      const isInTheWay = (item: Item) => !item.paidAgainAt && isSame(item, 'open');
      const looks = await Promise.all(
        getState()
          .items.filter(isInTheWay)
          .map((item) => look(item, isSame)),
      );
      const isMade = (item: Item) => isSame(item, 'made');
      const missed = ends.missed(isMade);
      const isShown = looks.some(
        ({ item, verdict }) =>
          verdict === 'made' && isMade(item) && !missed.some((each) => each.item.id === item.id),
      );
      if (isShown) return false;

      const open = looks.filter(
        ({ item, verdict }) => find(item.id) && verdict !== 'idle' && (verdict !== 'paid' || isMade(item)),
      );
      const [told, pending] = [missed.at(-1), open.at(-1)];
      const { item, state } = told ?? pending ?? {};
      if (!item) return true;
      if (!told) beginToAsk(item.id);
      const isPaid = told !== undefined || pending?.verdict === 'paid';
      const payAgain = await askThem(
        {
          item,
          state,
          name: name?.(item, state) ?? '',
          isMade: isPaid,
          wasTold: told?.wasTold === true,
        },
        isPaid ? new Promise(() => {}) : untilOver(item.id),
      );
      if (payAgain === undefined) return false;
      // Nobody is asked twice about the same payment.
      ends.markRead(isMade);
      const paidAgainAt = Date.now();
      if (payAgain)
        change(getState().items.map((each) => (isInTheWay(each) ? { ...each, paidAgainAt } : each)));
      return payAgain;
    },

    /** What isn't over, for a page on which the same could be paid again. It is asked for whenever that is looked at. */
    use(isOwn: (item: Item) => boolean): readonly Item[] {
      useFocusEffect(() => void askForAll());
      useReturnToApp(askForAll);
      const { items, idle } = useItems();
      return items.filter((item) => isOwn(item) && !idle.includes(item.id));
    },

    useEnd: ends.useEnd,
  };
}
