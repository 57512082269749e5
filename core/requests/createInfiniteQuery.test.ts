/*
 * Drives a paginated list by hand: each request waits in `asked` until the test answers it or lets
 * it fail, so responses can arrive late or in the wrong order. The first tests call the list
 * directly, and the last two mount `useOpen` with a mocked focus state to check when an
 * invalidated list is fetched again.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { endSession } from '../session/endSession';
import { createInfiniteQuery } from './createInfiniteQuery';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => true) }));

type Answer = { rows: readonly string[]; numberOfPages: number };

/** Creates a list whose requests are resolved by the test. */
function openList() {
  // In the order of the requests, so `asked[1]` is the second request, whatever its page.
  const asked: { question: string; page: number; come: (rows: string[]) => void; fail: () => void }[] = [];
  const list = createInfiniteQuery<string, string>({
    request: (question, page) =>
      new Promise<Answer>((resolve, reject) =>
        asked.push({
          question,
          page,
          // Three pages are numbered 0 to 2, so `fetchNextPage` stops once `nextPage` is 3.
          come: (rows) => resolve({ rows, numberOfPages: 3 }),
          fail: () => reject(new Error('no answer')),
        }),
      ),
    idOf: (row) => row,
  });
  const questions = () => asked.map(({ question, page }) => `${question} ${page}`);
  return { list, asked, questions };
}
/**
 * A timer runs after the pending promise callbacks, so the list has stored the response by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('a paginated list loads each page only once and shows no row twice', async () => {
  const { list, asked, questions } = openList();
  list.open('all');
  // Ignored, because `open` sets `isLoading` before it returns its promise.
  list.fetchNextPage();
  asked[0].come(['a', 'b']);
  await settled();
  list.fetchNextPage();
  list.fetchNextPage();
  asked[1].come(['b', 'c']);
  await settled();
  list.fetchNextPage();
  // An empty page still counts as loaded and moves `nextPage` from 2 to 3.
  asked[2].come([]);
  await settled();
  list.fetchNextPage();
  expect(questions()).toEqual(['all 0', 'all 1', 'all 2']);
  expect(list.known().rows).toEqual(['a', 'b', 'c']);
});

test('a paginated list keeps its rows after a failed request, and `fetchNextPage` repeats the request', async () => {
  const { list, asked, questions } = openList();
  list.open('all');
  asked[0].come(['a']);
  await settled();
  list.fetchNextPage();
  asked[1].fail();
  await settled();
  expect(list.known()).toMatchObject({ rows: ['a'], hasFailed: true, isLoading: false });
  // The failure left `nextPage` at 1, so the same page is requested again.
  list.fetchNextPage();
  asked[2].come(['b']);
  await settled();
  expect(questions()).toEqual(['all 0', 'all 1', 'all 1']);
  expect(list.known()).toMatchObject({ rows: ['a', 'b'], hasFailed: false });
});

test('a paginated list ignores a response if the customer has chosen another filter meanwhile', async () => {
  const { list, asked } = openList();
  list.open('books');
  list.open('toys');
  asked[1].come(['train']);
  // The response for "books" arrives last, but opening "toys" has replaced `newest`, so it is
  // dropped.
  asked[0].come(['atlas']);
  await settled();
  expect(list.known().rows).toEqual(['train']);
});

test('an invalidated paginated list keeps its rows, and is fetched again when its screen is focused', async () => {
  const { list, asked, questions } = openList();
  const { rerender } = renderHook(() => list.useOpen('all'));
  // `void` keeps the callback from returning the promise, which can't resolve before the next line
  // answers the request.
  act(() => void list.open('books'));
  asked[1].come(['a']);
  await act(settled);
  jest.mocked(useIsFocused).mockReturnValue(false);
  rerender(undefined);
  act(list.invalidate);
  expect(questions()).toEqual(['all 0', 'books 0']);
  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender(undefined);
  // The refetch uses the filter chosen last, "books", and not the "all" that was passed to
  // `useOpen`.
  expect(questions()).toEqual(['all 0', 'books 0', 'books 0']);
  expect(list.known().rows).toEqual(['a']);
  asked[2].come(['new', 'a']);
  await act(settled);
  // Page 0 replaces the old rows instead of being merged with them, so the new row comes first.
  expect(list.known().rows).toEqual(['new', 'a']);
  endSession();
  expect(list.known().rows).toBeUndefined();
});

test('if a paginated list was invalidated, opening its screen again fetches the list only once', async () => {
  const { list, asked, questions } = openList();
  const { unmount } = renderHook(() => list.useOpen('all'));
  asked[0].come(['a']);
  await act(settled);
  unmount();
  list.invalidate();
  renderHook(() => list.useOpen('all'));
  // Both effects run on mounting. The first one's `open` resets `isOld` at once, and the second
  // reads the current state, so it doesn't fetch again.
  expect(questions()).toEqual(['all 0', 'all 0']);
});
