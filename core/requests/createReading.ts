import { isSessionExpired } from '../errors/isSessionExpired';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';
import type { Cell } from '../records/observable';
import { createStore } from '../stores/createStore';

interface State<Data> {
  /** What the company said last. It stays while it is asked again, and when it doesn't answer. */
  data: Data | undefined;
  isLoading: boolean;
  hasFailed: boolean;
}

interface Options<Data> {
  request: () => Promise<Data>;
  /** Writes what came into the records that others read. */
  keep?: (data: Data) => void;
  /** The session's flag that tells whoever shows the data to load it again. */
  reloadFlag?: Cell<boolean>;
}

/**
 * One piece of the company's data, for everybody who needs it. Whoever asks while a request runs gets its answer;
 * what changed since is asked for again; the next customer finds nothing.
 *
 *     export const emiSummary = createReading({ request: () => new APIService(…).sendRequest() });
 *     const { data, isLoading, hasFailed } = emiSummary.use();
 *     useFocusEffect(() => void emiSummary.refresh());
 */
export function createReading<Data>({ request, keep, reloadFlag }: Options<Data>) {
  const useReading = createStore<State<Data> & { isOld: boolean; running?: Promise<Data> }>(() => ({
    data: undefined,
    isLoading: false,
    hasFailed: false,
    isOld: false,
    running: undefined,
  }));
  const { getState, setState } = useReading;

  async function ask(): Promise<Data> {
    if (reloadFlag) reloadFlag[0] = false;
    setState({ isOld: false });
    const data = await request();
    // Something changed meanwhile: the answer may be from before it.
    return getState().isOld || reloadFlag?.[0] ? ask() : data;
  }

  async function load(): Promise<Data> {
    setState({ isLoading: true, hasFailed: false });
    try {
      const data = await ask();
      keep?.(data);
      setState({ data, isLoading: false, running: undefined });
      return data;
    } catch (error) {
      setState({ isLoading: false, hasFailed: true, isOld: true, running: undefined });
      throw error;
    }
  }

  /** Asks the company now. */
  function read(): Promise<Data> {
    const running = getState().running ?? load();
    if (getState().isLoading) setState({ running });
    return running;
  }

  const isNew = () => {
    const { data, isOld, isLoading } = getState();
    // While it is asked for again, what is known may be what has changed.
    return data !== undefined && !isOld && !isLoading && !reloadFlag?.[0];
  };

  return {
    read,

    /** What is known, or what the company says now where nothing is or something has changed. */
    get: async (): Promise<Data> => (isNew() ? (getState().data as Data) : read()),

    /** The same for a page, which sees in `use()` what became of it. */
    async refresh(): Promise<void> {
      if (isNew()) return;
      await read().catch((error) => {
        if (!isSessionExpired(error)) sendErrorToFirebase(error);
      });
    },

    /** Something changed: whoever asks next gets a new answer, also from a request that runs. */
    markOld: () => setState({ isOld: true }),

    /** For a page that shows it. */
    use: (): State<Data> => useReading(),

    /** What was said last, for code that isn't drawn. */
    known: (): Data | undefined => getState().data,
  };
}
