import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { createSessionStore } from '../stores/createSessionStore';

interface Page<Row> {
  rows: readonly Row[];
  /** Of the whole list. */
  numberOfPages: number;
}

interface Options<Row, Question> {
  /** Asks for a page; the first is 0. */
  request: (question: Question, page: number) => Promise<Page<Row>>;
  /** Something new moves all rows on, so that the last one of a page comes again with the next. */
  idOf: (row: Row) => string;
}

interface State<Row, Question> {
  /** What the rows are an answer to; undefined until somebody has asked. */
  question: Question | undefined;
  /** Undefined until the first page has come. */
  rows: readonly Row[] | undefined;
  isLoading: boolean;
  /** The page that was asked for last couldn't be read, so that the rows aren't all there are. */
  hasFailed: boolean;
  /** Something has changed since. */
  isOld: boolean;
  nextPage: number;
  numberOfPages: number;
}

/**
 * A list that the backend hands out page by page, for everybody who shows it. Each page comes once, however often it is
 * asked for; one for a list that was left is dropped; the next customer finds nothing.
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

  /** Asks from the first page on. Until that has come, the rows of the same question stay. */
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
     * Opens the list when the component mounts. If the list is invalidated later, it is fetched again as soon as the
     * screen is focused, with the question that the customer has chosen by then.
     */
    useOpen(initialQuestion: Question): void {
      const isOld = useList((state) => state.isOld);
      const isFocused = useIsFocused();
      useEffect(() => void open(initialQuestion), []);
      useEffect(() => {
        const { question } = getState();
        if (isOld && isFocused && question !== undefined) open(question);
      }, [isOld, isFocused]);
    },

    /** The next page, or again the one that couldn't be read. */
    async fetchNextPage(): Promise<void> {
      const { question, isLoading, nextPage, numberOfPages } = getState();
      if (question !== undefined && !isLoading && nextPage < numberOfPages) await load(question);
    },

    invalidate: () => setState({ isOld: true }),

    /** Something changed, and the app knows how: the rows keep their places. */
    updateRows: (update: (row: Row) => Row) => setState(({ rows }) => ({ rows: rows?.map(update) })),

    /** For code that isn't drawn. */
    known: getState,

    use: <Shown = List>(select: (state: List) => Shown = (state) => state as Shown): Shown => useList(select),
  };
}
