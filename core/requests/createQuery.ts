import { isSessionExpired } from '../errors/isSessionExpired';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';
import { createSessionStore } from '../stores/createSessionStore';

const MINUTE_MS = 60_000;

interface State<Data> {
  /** What the backend said last. It stays while it is asked again, and when it doesn't answer. */
  data: Data | undefined;
  isLoading: boolean;
  /** With neither data nor a failure the first answer is on its way. */
  hasFailed: boolean;
}

interface Asking<Data> {
  /** Something has changed since. */
  isOld: boolean;
  /** The request that runs only looks whether something has: without an answer what is known holds. */
  isCheck: boolean;
  askedAt: number;
  running?: Promise<Data>;
}

interface Options<Data> {
  request: () => Promise<Data>;
  /** For what an answer sets off elsewhere. What it says is read here. */
  onData?: (data: Data) => void;
}

/**
 * One piece of the backend's data, for everybody who needs it. A caller who asks while a request runs gets its answer;
 * what changed since is asked for again; the next customer finds nothing.
 *
 *     export const emiSummary = createQuery({ request: () => new APIService(…).sendRequest() });
 *     const { data, hasFailed } = emiSummary.use();
 *     useFocusEffect(() => void emiSummary.fetchIfNeeded());
 */
export function createQuery<Data>({ request, onData }: Options<Data>) {
  const useQueryStore = createSessionStore<State<Data> & Asking<Data>>(() => ({
    data: undefined,
    isLoading: false,
    hasFailed: false,
    isOld: false,
    isCheck: false,
    askedAt: 0,
    running: undefined,
  }));
  const { getState, setState } = useQueryStore;

  const report = (error: unknown) => {
    if (!isSessionExpired(error)) sendErrorToFirebase(error);
  };

  const invalidate = () => setState({ isOld: true, isCheck: false });

  function needsFetch(): boolean {
    const { data, isLoading, isOld } = getState();
    // While it is asked for again, what is known may be what has changed.
    return data === undefined || isLoading || isOld;
  }

  async function ask(): Promise<Data> {
    setState({ isOld: false, askedAt: Date.now() });
    const data = await request();
    // Something changed meanwhile: the answer may be from before it.
    return getState().isOld ? ask() : data;
  }

  async function load(): Promise<Data> {
    setState({ isLoading: true, hasFailed: false });
    try {
      const data = await ask();
      onData?.(data);
      setState({ data, isLoading: false, isCheck: false, running: undefined });
      return data;
    } catch (error) {
      const { data, isCheck } = getState();
      const hasFailed = !isCheck;
      setState({ isLoading: false, hasFailed, isOld: hasFailed, isCheck: false, running: undefined });
      if (hasFailed || data === undefined) throw error;
      report(error);
      return data;
    }
  }

  function join(): Promise<Data> {
    const running = getState().running ?? load();
    if (getState().isLoading) setState({ running });
    return running;
  }

  /** Asks the backend now. */
  function fetchData(): Promise<Data> {
    setState({ isCheck: false });
    return join();
  }

  /** What is known, or what the backend says now where nothing is or something has changed. */
  async function ensureData(): Promise<Data> {
    const { data } = getState();
    return data === undefined || needsFetch() ? join() : data;
  }

  function setData(data: Data | undefined): void {
    if (data !== undefined) onData?.(data);
    setState({ data });
    if (getState().isLoading) invalidate();
  }

  return {
    fetch: fetchData,
    ensureData,

    /** After a change: an answer that is on its way may be from before it. */
    refetch(): Promise<Data> {
      invalidate();
      return ensureData();
    },

    /** The same as `ensureData` for a page, which sees in `use` what became of it. */
    async fetchIfNeeded(): Promise<void> {
      await ensureData().catch(report);
    },

    /** Whether it was asked for more than a minute ago. */
    isStale: () => Date.now() - getState().askedAt > MINUTE_MS,

    /** Asks whether it is still so. What is known stays, and that nobody answers is no news. */
    async revalidate(): Promise<void> {
      if (!needsFetch()) setState({ isCheck: true });
      await join().catch(report);
    },

    /** Something changed: a caller who asks next gets a new answer, also from a request that runs. */
    invalidate,

    /** Whether a caller who asks has to wait for the backend. */
    needsFetch,

    /** What was known holds no longer: until there is a new answer nobody shows anything. */
    forget: () => setState({ data: undefined, isOld: true, isCheck: false }),

    /** For a page that shows it; `use((bill) => bill.data)` re-renders for that alone. */
    use: <Shown = State<Data>>(select: (state: State<Data>) => Shown = (state) => state as Shown): Shown =>
      useQueryStore(select),

    /** What was said last, for code that isn't drawn. */
    getData: (): Data | undefined => getState().data,

    /** Whether the last request had no answer. */
    hasFailed: (): boolean => getState().hasFailed,

    /** Something changed, and the app knows how: that shows at once. A request that runs is asked again. */
    updateData(update: (data: Data) => Data): void {
      const { data: known } = getState();
      setData(known === undefined ? undefined : update(known));
    },

    /** What it is now was said in another answer. */
    setData: (data: Data) => setData(data),
  };
}
