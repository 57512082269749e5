/*
 * Renders the liked stores page with a mocked list and checks that pressing a store's switch sends
 * the request that removes it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import LikedEmiStore from './LikedEmiStore';

test('the customer can remove a store from their liked stores, even if the backend’s list doesn’t say that it’s liked', async () => {
  await signInAs('asha');
  // The store has no `storeLiked` field. `likedStores` adds it, which lets the switch start as
  // checked.
  const physicalStores = [{ storeUuid: 'cafe-1', merchantName: 'Blue Lantern Cafe' }];
  mockNextResponse({ key: 'fetchLikedStore', status: 200, body: { storesAvailable: true, physicalStores } });
  renderScreen(LikedEmiStore);
  fireEvent.press(await screen.findByRole('switch', { name: 'Like Blue Lantern Cafe', checked: true }));
  await waitFor(() =>
    expect(requests('deleteLikedStore')).toMatchObject([{ query: { storeUid: 'cafe-1' } }]),
  );
});
