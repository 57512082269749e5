/*
 * Renders the timer page for different signed-in customers and follows an offer through its
 * countdown, its deactivation and a failed load. Toasts go to a mock, so their text can be checked
 * without showing them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { activatedStores } from '../../../shared/nearby/activeOffer';
import { renderScreen } from '../../../ui/testing/renderScreen';
import OfferTimer from './OfferTimer';

const show = jest.fn();
// The tests share one mock, so it is cleared first. Otherwise a toast from an earlier test could
// satisfy a later check.
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

const pressIt = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('after an app restart, the countdown of the active store offer continues until the offer expires', async () => {
  await signInAs('vikram');
  // Expires 2.5 seconds ahead, so the clock can show 1 or 2 seconds when it is first found, hence
  // `[12]` in the pattern.
  const store = { storeUUId: 'cafe-1', exclusiveOfferExpiry: Date.now() + 2500 };
  mockNextResponse({
    key: 'getActivatedOfferStores',
    status: 200,
    body: { storesAvailable: true, physicalStores: [store] },
  });
  renderScreen(OfferTimer);
  await screen.findByText(/^00 m:0[12] s$/);
  await screen.findByText('This offer has ended');
  expect(screen.getByText('00 m:00 s')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Deactivate Offer for Now' })).toBeNull();
  // An empty list means that no offer is active, unlike missing data, which would mean that
  // nothing is loaded.
  expect(activatedStores.getData()).toEqual([]);
});

test.each([
  ['received', {}],
  ['lost', { isLost: true }],
])('deactivating a store’s offer closes the page with its countdown (response: %s)', async (_, answer) => {
  await signInAs('vikram');
  mockNextResponse({ key: 'deactivateOffer', ...answer });
  renderScreen(OfferTimer);
  await pressIt('Deactivate Offer for Now');
  // No `isNew` is passed, so `RunningOffer` closes just one page.
  await screen.findByText('home');
  expect(show).toHaveBeenLastCalledWith('Offer has been deactivated!', 'long');
  // A lost response must not lead to a second request.
  expect(requests('deactivateOffer')).toHaveLength(1);
});

test('if the customer’s active store offer can’t be loaded, the page shows an error instead of "You have no active offer"', async () => {
  await signInAs('tara');
  mockNextResponse({ key: 'getActivatedOfferStores', status: 500 });
  renderScreen(OfferTimer);
  await screen.findByText('We couldn’t load your offer');
  await pressIt('Retry');
  await waitFor(() => expect(screen.getByText('You have no active offer')).toBeTruthy());
});
