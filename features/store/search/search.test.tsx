import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { answerNext, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import { useVynStoreSearch } from './useVynStoreSearch';
import VoucherSearchScreen from './VoucherSearchScreen';

beforeEach(() => signInAs('asha'));

test('a late answer to an earlier text doesn’t take the place of a newer one', async () => {
  const { result } = renderHook(useVynStoreSearch);
  answerNext({ key: 'searchProduct', delayMs: 100 });
  await act(async () => {
    const slow = result.current.searchForItems('books');
    await result.current.searchForItems('raga');
    await slow;
  });
  expect(result.current.search).toMatchObject({ is: 'done', items: [{ name: 'Raga Music' }] });
});

test('a search without an answer says so, and not that there is nothing', async () => {
  answerNext({ key: 'searchProduct', status: 500 });
  openPage(VoucherSearchScreen, { searchedKey: 'Toys' }, ['Store']);
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('No results for Toys right now');
});
