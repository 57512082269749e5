/*
 * Checks that an older, slower search can't replace a newer one, and that a failure looks
 * different from an empty result.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { useVynStoreSearch } from './useVynStoreSearch';
import VoucherSearchScreen from './VoucherSearchScreen';

beforeEach(() => signInAs('asha'));

test('the gift card search shows the results for the text that was entered last', async () => {
  const { result } = renderHook(useVynStoreSearch);
  // The delay applies to the next response only, so "books" is answered after "raga". Waiting for
  // `slow` at the end gives its late answer the chance to do harm.
  mockNextResponse({ key: 'searchProduct', delayMs: 100 });
  await act(async () => {
    const slow = result.current.searchForItems('books');
    await result.current.searchForItems('raga');
    await slow;
  });
  expect(result.current.search).toMatchObject({ is: 'done', items: [{ name: 'Raga Music' }] });
});

test('a failed gift card search shows an error instead of “nothing found”', async () => {
  // Only the first search fails. The retry gets the sandbox's usual answer, which has no match for
  // "Toys".
  mockNextResponse({ key: 'searchProduct', status: 500 });
  renderScreen(VoucherSearchScreen, { searchedKey: 'Toys' }, ['Store']);
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('No results for Toys right now');
});
