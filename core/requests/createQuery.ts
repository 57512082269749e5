import { isSessionExpired } from '../errors/isSessionExpired';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';
import { createSessionStore } from '../stores/createSessionStore';

const MINUTE_MS = 60_000;

interface State<Data> {
  /** Last data from the backend. The old data stays while a new request is running, and also if that request fails. */
  data: Data | undefined;
  isLoading: boolean;
  /**
   * True if the last request failed. If `data` is undefined and `hasFailed` is false, the first request is running or
   * hasn't started.
   */
  hasFailed: boolean;
}

interface Asking<Data> {
  /** True if the data was invalidated and must be fetched again. */
  isOld: boolean;
  /**
   * True if the cached data is still valid and the running request only checks whether it has changed. If this request
   * fails, the data stays valid and no error is shown.
   */
  isCheck: boolean;
  askedAt: number;
  running?: Promise<Data>;
}

interface Options<Data> {
  request: () => Promise<Data>;
  /** Called each time new data is loaded. Use `onData` for side effects, and read the data itself from the query. */
  onData?: (data: Data) => void;
}

/**
 * Creates a query, which fetches data from the backend and caches the data for all components until the session ends.
 * Simultaneous calls share one request, and invalidated data is fetched again.
 *
 *     export const emiSummary = createQuery({ request: () => new APIService(…).sendRequest() });
 *     const { data, hasFailed } = emiSummary.useData();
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
    // Also returns true while a request is running, because the cached data may be outdated.
    return data === undefined || isLoading || isOld;
  }

  async function ask(): Promise<Data> {
    setState({ isOld: false, askedAt: Date.now() });
    const data = await request();
    // Fetches again if the data was invalidated during the request, because the response may be outdated.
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

  /** Fetches the data now, even if it is cached. */
  function fetchData(): Promise<Data> {
    setState({ isCheck: false });
    return join();
  }

  /** Returns the cached data. Fetches the data if it is missing or was invalidated. */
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

    /** Fetches the data after a change. Doesn't use the response of a running request, because it may be outdated. */
    refetch(): Promise<Data> {
      invalidate();
      return ensureData();
    },

    /**
     * Like `ensureData`, but never rejects. Use this function in pages, and read `hasFailed` from `useData` to find out
     * if the request has failed.
     */
    async fetchIfNeeded(): Promise<void> {
      await ensureData().catch(report);
    },

    /**
     * Returns true if the data was fetched more than a minute ago, or if the phone's clock was set back since then. Doesn't
     * use `performance.now`, because it stands still while an Android phone sleeps.
     */
    isStale: () => Math.abs(Date.now() - getState().askedAt) > MINUTE_MS,

    /** Checks for changes in the background. The cached data stays visible, and errors aren't shown. */
    async revalidate(): Promise<void> {
      if (!needsFetch()) setState({ isCheck: true });
      await join().catch(report);
    },

    /**
     * Marks the data as outdated, so that `ensureData` fetches it again. A running request is repeated, because its
     * response may be outdated.
     */
    invalidate,

    /** Returns true if the data is missing or outdated, so that `ensureData` has to fetch it. */
    needsFetch,

    /** Removes the cached data, so that no component shows it until new data is loaded. */
    forget: () => setState({ data: undefined, isOld: true, isCheck: false }),

    /**
     * Reads the query's state in a component. `useData((bill) => bill.data)` renders the component again only if the
     * data changes.
     */
    useData: <Shown = State<Data>>(
      select: (state: State<Data>) => Shown = (state) => state as Shown,
    ): Shown => useQueryStore(select),

    /** Returns the cached data. For code outside of components. */
    getData: (): Data | undefined => getState().data,

    hasFailed: (): boolean => getState().hasFailed,

    /**
     * Updates the cached data without a request, for example after a change whose result the app already knows. If a
     * request is running, it is sent again, because its response could be older than the change.
     */
    updateData(update: (data: Data) => Data): void {
      const { data: known } = getState();
      setData(known === undefined ? undefined : update(known));
    },

    /** Replaces the cached data, for example with data from the response of another request. */
    setData: (data: Data) => setData(data),
  };
}
