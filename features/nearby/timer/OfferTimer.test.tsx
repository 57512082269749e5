import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { activatedStores } from '../../../shared/nearby/activeOffer';
import { renderScreen } from '../../../ui/testing/renderScreen';
import OfferTimer from './OfferTimer';

const show = jest.fn();
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

const pressIt = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('after an app restart, shows the remaining time until the offer has expired', async () => {
  await signInAs('vikram');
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
  expect(activatedStores.getData()).toEqual([]);
});

test.each([
  ['made', {}],
  ['lost on its way back', { isLost: true }],
])('closes the page after the offer is deactivated, with a response that is %s', async (_, answer) => {
  await signInAs('vikram');
  mockNextResponse({ key: 'deactivateOffer', ...answer });
  renderScreen(OfferTimer);
  await pressIt('Deactivate Offer for Now');
  await screen.findByText('home');
  expect(show).toHaveBeenLastCalledWith('Offer has been deactivated!', 'long');
  expect(requests('deactivateOffer')).toHaveLength(1);
});

test('an offer that couldn’t be loaded isn’t reported as missing', async () => {
  await signInAs('tara');
  mockNextResponse({ key: 'getActivatedOfferStores', status: 500 });
  renderScreen(OfferTimer);
  await screen.findByText('We couldn’t load your offer');
  await pressIt('Retry');
  await waitFor(() => expect(screen.getByText('You have no active offer')).toBeTruthy());
});
