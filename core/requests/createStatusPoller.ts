import { toast } from '../../platform/toast';
import { isSessionExpired } from '../errors/isSessionExpired';
import { useOnForeground } from '../helpers/useOnForeground';
import { useFocusEffect } from '../navigation/useFocusEffect';
import { onSessionEnd } from '../session/endSession';
import { createEnds } from './pendingEnds';
import { createItems, type KEPT_PENDING, type Pending } from './pendingItems';
import { readAtPress } from './readAtPress';
import { pause, timeSince } from './timing';

/**
 * "paid": the money has arrived, and what it is for hasn't yet. "idle": nobody has paid it, and a customer who likes may
 * pay anew; but it still could be paid.
 */
type Verdict = 'made' | 'not made' | 'paid' | 'idle' | undefined;

interface Options<Item extends Pending, State> {
  /** What the backend says of it now. */
  fetchStatus: (item: Item) => Promise<State>;
  /** What that means; undefined while nobody knows. `age`: milliseconds since it was set going. */
  outcomeOf: (state: State, item: Item, age: number) => Verdict;
  /**
   * What the customer has paid, as questions and toasts call it: "₹ 400 to Raga Music". Left out where `end` says that,
   * too. `state`: absent where the backend couldn't be asked.
   */
  name?: (item: Item, state?: State) => string;
  /**
   * Comes once, when it is over: invalidates queries, and answers what became of it, "paid", for a customer who is
   * elsewhere by then. Undefined: they see it where they are, or there is nothing to say.
   */
  onSettled: (state: State, item: Item) => string | undefined;
  /** For orders, which may be paid while the app is closed. An item then holds number, subject, sum and time, no more. */
  keptAs?: (typeof KEPT_PENDING)[number];
}

/** Something earlier that is the same as what the customer asks for now. */
interface Earlier<Item, State> {
  item: Item;
  /** Otherwise nobody knows yet how it ends. */
  isMade: boolean;
  /** What the backend says of it, where it could be asked. */
  state?: State;
  /** By a toast. */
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
const FIRST_PAUSES = [0, 2, 2, 2, 2, 2, 2, 2];
/** Seconds between the questions after that; the last pause comes again and again. */
const LATER_PAUSES = [5, 10, 20, 30, 60, 120, 300];
const PAUSES = [...FIRST_PAUSES, ...LATER_PAUSES];

/** A page that waits for the backend's word. */
interface Waiting<State> {
  /** Then it shows what has come itself. */
  isInFront: () => boolean;
  /** Each word on the way there. */
  tell?: (state: State) => void;
  hear: (state: State | undefined) => void;
  fail: (error: unknown) => void;
}

/**
 * What was set going and isn't over: payments above all. Each is asked for until the backend has said how it ended,
 * wherever the customer is by then, and nobody pays for the same thing again without hearing of it.
 *
 *     export const rents = createStatusPoller({ fetchStatus, outcomeOf, onSettled, name, keptAs: 'pendingRents' });
 *     if (!(await mayPay(rents, isSame, show))) return;                 // of `shared/payOnce/`
 *     rents.add({ id: orderNo, since: serverTime(), landlord, amount });  // before anything can cost something
 *     const state = await rents.follow(orderNo, navigation.isFocused);  // however its page has ended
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
  const ends = createEnds(name);
  /** The pages that wait for each item. The list is a new one whenever the questions begin anew. */
  const askings = new Map<string, Waiting<State>[]>();
  /** What the next payment for the same pays again: the customer has been asked. */
  let agreed: { ids: readonly string[]; isSame: IsSame<Item> } | undefined;
  onSessionEnd(() => {
    askings.clear();
    agreed = undefined;
  });

  function answer(waiting: Waiting<State>[] = [], state: State | undefined): void {
    for (const { hear } of waiting.splice(0)) hear(state);
  }

  /** Nobody has paid it, so what it was to pay again is asked about as before. */
  function takeBack(id: string): void {
    const { items } = getState();
    const isPaidAgain = ({ paidAgain }: Item) => paidAgain?.by === id;
    const update = (item: Item) => (isPaidAgain(item) ? { ...item, paidAgain: undefined } : item);
    ends.note(update);
    if (items.some(isPaidAgain)) change(items.map(update));
  }

  function remove(id: string, isMade: boolean, state?: State): void {
    if (!isMade) takeBack(id);
    change(getState().items.filter((item) => item.id !== id));
    const waiting = askings.get(id);
    askings.delete(id);
    answer(waiting, state);
  }

  /** Takes the backend's word on an item; answers what it means. */
  function settle(asked: Item, state: State, tell = ends.tell): Verdict {
    const item = find(asked.id);
    const verdict = outcomeOf(state, item ?? asked, timeSince(asked.since));
    if (!item) return verdict;
    const isMade = verdict === 'made';
    if (!isMade && verdict !== 'not made') {
      const others = getState().idle.filter((id) => id !== item.id);
      setState({ idle: verdict === 'idle' ? [...others, item.id] : others });
      if (verdict === 'idle') takeBack(item.id);
      return verdict;
    }
    const isShown = askings.get(item.id)?.some(({ isInFront }) => isInFront());
    remove(item.id, isMade, state);
    const text = onSettled(state, item);
    if (!isShown) tell({ item, state, isMade, text });
    return verdict;
  }

  async function walk(id: string, waiting: Waiting<State>[]): Promise<void> {
    let last: State | undefined;
    for (let step = 0; ; step++) {
      await pause(1000 * (PAUSES[step] ?? PAUSES[PAUSES.length - 1]));
      const item = find(id);
      // Over, or asked for anew.
      if (!item || askings.get(id) !== waiting) return;
      let isIdle = false;
      try {
        last = await fetchStatus(item);
        isIdle = settle(item, last) === 'idle';
        if (!isIdle) for (const { tell } of waiting) tell?.(last);
      } catch (error) {
        // A question without an answer says nothing.
        if (isSessionExpired(error)) throw error;
      }
      if (isIdle || step >= FIRST_PAUSES.length - 1) answer(waiting, last);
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

  /** The backend's word on one that the customer is about to pay again. What wasn't made is in nobody's way. */
  async function look(item: Item, isSame: IsSame<Item>, isPatient: boolean) {
    const answer = fetchStatus(item).then((state) => ({ state }));
    const heard = await (isPatient ? answer : readAtPress(answer)).catch((error): undefined => {
      if (isSessionExpired(error)) throw error;
    });
    const verdict =
      heard &&
      settle(item, heard.state, (ended) => {
        if (!ended.isMade) return;
        if (!isSame(item, 'made')) ends.tell(ended);
        else if (!ends.tellOnPage(ended)) ends.keepForQuestion(ended);
      });
    return { item, state: heard?.state, verdict };
  }

  /** What is the same as the customer asks for now. Null: a page is just telling them that it was made. */
  async function findEarlier(
    isSame: IsSame<Item>,
    isPatient: boolean,
  ): Promise<Earlier<Item, State>[] | null> {
    const isSameMade = (item: Item) => isSame(item, 'made');
    const inTheWay = getState().items.filter((item) => !item.paidAgain && isSame(item, 'open'));
    const looks = await Promise.all(inTheWay.map((item) => look(item, isSame, isPatient)));
    const missed = ends.missed(isSameMade);
    const isMissed = ({ id }: Item) => missed.some(({ item }) => item.id === id);
    if (looks.some(({ item, verdict }) => verdict === 'made' && isSameMade(item) && !isMissed(item)))
      return null;
    const open = looks.flatMap(({ item, state, verdict }) => {
      const isMade = verdict === 'paid';
      const isOpen = find(item.id) && verdict !== 'idle' && (!isMade || isSameMade(item));
      return isOpen ? { item, state, isMade, wasTold: false } : [];
    });
    return [...open, ...missed];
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
      const { items } = getState();
      const again = agreed?.isSame(item, 'open') ? agreed.ids : [];
      const paidAgain = { by: item.id, at: item.since };
      const update = (each: Item) => (again.includes(each.id) ? { ...each, paidAgain } : each);
      agreed = undefined;
      ends.note(update);
      const others = items.filter(({ id }) => id !== item.id).map(update);
      return change([...others, { ...item, paidAgain: find(item.id)?.paidAgain }]);
    },

    /**
     * Returns true if the payment is pending, or if the customer has paid it again: `mayPay` takes care of both, so that
     * nobody needs to ask about them if the backend lists them, too.
     */
    has: (id: string): boolean => find(id) !== undefined || ends.isPaidAgain(id),

    /** For what was never made, or whose end was told elsewhere. */
    drop(id: string, isMade = false): void {
      ends.markRead((item) => item.id === id);
      remove(id, isMade);
    },

    /** Its end was told over another page, on which the same may be about to be paid: that press asks. */
    noteMade: (item: Item, state: State): void => ends.keepForQuestion({ item, state, isMade: true }),

    /**
     * For a page that waits: the backend's word once it is clear, or the last one after a quarter of a minute. The
     * questions go on after that. A customer whose page isn't in front by the end reads it wherever they are. `tell` hears
     * what the backend says on the way.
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
     * Whether the customer pays, though the same was paid before or may have been: `askThem` answers that, at the latest
     * when the backend's word comes (`isOver`). For pages there is `mayPay` of `shared/payOnce/`.
     */
    async mayPay(
      isSame: IsSame<Item>,
      askThem: (earlier: Earlier<Item, State> & { name: string }, isOver: Promise<void>) => Promise<boolean>,
    ): Promise<boolean> {
      if (!(await readKept())) {
        toast.show('Your phone took too long. Nothing was paid. Please try again.', 'long');
        return false;
      }
      /** What they pay again, and whether they know that it was made. */
      const known = new Map<string, boolean>();
      const isNews = ({ item: { id }, isMade }: Earlier<Item, State>) =>
        !known.has(id) || (isMade && !known.get(id));
      let all = await findEarlier(isSame, true);
      while (all) {
        const earlier = all.findLast(isNews);
        if (!earlier) {
          agreed = { ids: [...known.keys()], isSame };
          return true;
        }
        const { item, state, isMade } = earlier;
        if (!isMade) beginToAsk(item.id);
        const isOver = isMade ? new Promise<void>(() => {}) : untilOver(item.id);
        const payAgain = await askThem({ ...earlier, name: name?.(item, state) ?? '' }, isOver);
        if (!payAgain) return false;
        // One answer holds for all of which the same is known.
        for (const each of all) if (each.isMade === isMade) known.set(each.item.id, isMade);
        all = await findEarlier(isSame, false);
      }
      return false;
    },

    /** What isn't over, for a page on which the same could be paid again. It is asked for whenever that is looked at. */
    use(isOwn: (item: Item) => boolean): readonly Item[] {
      useFocusEffect(() => void askForAll());
      useOnForeground(askForAll);
      const { items, idle } = useItems();
      return items.filter((item) => isOwn(item) && !idle.includes(item.id));
    },

    useEnd: ends.useEnd,
  };
}
