import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { createSessionStore } from '../stores/createSessionStore';

interface Page<Row> {
  rows: readonly Row[];
  numberOfPages: number;
}

interface Options<Row, Question> {
  /** Fetches one page of the list. Page numbers start at 0. */
  request: (question: Question, page: number) => Promise<Page<Row>>;
  /**
   * Returns the id of a row, to remove duplicates. If the backend adds a new row to the list, the last row of a page
   * can move to the next page and be loaded twice.
   */
  idOf: (row: Row) => string;
}

interface State<Row, Question> {
  /** Filter or search text that the customer has chosen. Undefined until the list is opened. */
  question: Question | undefined;
  /** Rows of all pages that are loaded. Undefined until the first page is loaded. */
  rows: readonly Row[] | undefined;
  isLoading: boolean;
  /** True if the last request failed, so the list is incomplete. */
  hasFailed: boolean;
  /** True if the list was invalidated and must be fetched again. */
  isOld: boolean;
  nextPage: number;
  numberOfPages: number;
}

/**
 * Creates a paginated query that all components share. Each page is fetched once. Responses are ignored if the customer
 * has chosen another filter meanwhile, and the list is cleared when the session ends.
 *
 *     export const gifts = createInfiniteQuery({ request: (kind: string, page) => askForGifts(kind, page), idOf: … });
 *     gifts.useOpen('books');
 */
export function createInfiniteQuery<Row, Question>({ request, idOf }: Options<Row, Question>) {
  type List = State<Row, Question>;
  const nothing: List = {
    question: undefined,
    rows: undefined,
    isLoading: false,
    hasFailed: false,
    isOld: false,
    nextPage: 0,
    numberOfPages: Number.POSITIVE_INFINITY,
  };
  const useList = createSessionStore<List>(() => nothing);
  const { getState, setState } = useList;
  let newest = {};

  function merge(before: readonly Row[], after: readonly Row[]): Row[] {
    const rows = new Map<string, Row>();
    for (const row of [...before, ...after]) if (!rows.has(idOf(row))) rows.set(idOf(row), row);
    return [...rows.values()];
  }

  async function load(question: Question): Promise<void> {
    const own = newest;
    const page = getState().nextPage;
    setState({ isLoading: true, hasFailed: false });
    try {
      const { rows, numberOfPages } = await request(question, page);
      if (own !== newest) return;
      const before = page === 0 ? [] : (getState().rows ?? []);
      setState({ rows: merge(before, rows), isLoading: false, nextPage: page + 1, numberOfPages });
    } catch {
      if (own === newest) setState({ isLoading: false, hasFailed: true });
    }
  }

  /**
   * Fetches the list from the first page. If the filter hasn't changed, the old rows stay until the first page is
   * loaded.
   */
  async function open(question: Question): Promise<void> {
    newest = {};
    const { question: before, rows } = getState();
    const isSame = JSON.stringify(before) === JSON.stringify(question);
    setState({ ...nothing, question, rows: isSame ? rows : undefined });
    await load(question);
  }

  return {
    open,

    /**
     * Opens the list when the component mounts. If the list is invalidated later, it is fetched again with the current
     * filter as soon as the screen is focused.
     */
    useOpen(initialQuestion: Question): void {
      const isOld = useList((state) => state.isOld);
      const isFocused = useIsFocused();
      useEffect(() => void open(initialQuestion), []);
      useEffect(() => {
        // Reads the current state, because the first effect may already be fetching the invalidated list.
        const list = getState();
        if (list.isOld && isFocused && list.question !== undefined) open(list.question);
      }, [isOld, isFocused]);
    },

    /** Fetches the next page, or retries the page that failed. */
    async fetchNextPage(): Promise<void> {
      const { question, isLoading, nextPage, numberOfPages } = getState();
      if (question !== undefined && !isLoading && nextPage < numberOfPages) await load(question);
    },

    invalidate: () => setState({ isOld: true }),

    /** Updates all rows without a request, for example after a change whose result the app already knows. */
    updateRows: (update: (row: Row) => Row) => setState(({ rows }) => ({ rows: rows?.map(update) })),

    /** Returns the current state. For code outside of components. */
    known: getState,

    useData: <Shown = List>(select: (state: List) => Shown = (state) => state as Shown): Shown =>
      useList(select),
  };
}
