/*
 * Tests the page of a store against simulated requests, with a simulated phone whose place can be
 * moved. `open` puts the phone in a store, signs a customer in and renders the page. The tests
 * then press buttons by their visible names and check the page reached, the active stores, the
 * number of requests and the toasts. Button names matter here, because the activation button's
 * text changes with the state of the offer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { shopNamed } from '../../../sandbox/records/shops';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { activatedStores } from '../../../shared/nearby/activeOffer';
import { shopOf } from '../../../shared/nearby/Shop';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AroundYouOfferDetails from './AroundYouOfferDetails';

/**
 * Shared by all tests, so it is cleared before each one. Otherwise, toasts of an earlier test
 * would count in the exact comparisons below.
 */
const show = jest.fn();
const placeOf = (shop: string) => shopNamed(shop)?.shop.place ?? null;

beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

/** Opens the page of a store. The simulated phone is in that store. */
async function open(person = 'asha', storeUuid = 'cafe-1') {
  // The place is set before the page is rendered, so that the first status check already finds the
  // phone in the store.
  phone.place = placeOf(storeUuid);
  await signInAs(person);
  // The names at the end are the pages that a test may reach. A test recognises such a page by its
  // name appearing as text.
  renderScreen(AroundYouOfferDetails, { shop: shopOf({ storeUuid }) }, ['OfferTimer', 'AroundYou']);
}
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const active = () => activatedStores.getData()?.map(({ storeUuid }) => storeUuid);
test('the customer can activate a local shop’s offer only while they are in the shop', async () => {
  await open();
  // The phone leaves the shop after the page has opened, so the refusal comes from the activation
  // and not from the first check.
  phone.place = placeOf('books-1');
  await press('Activate Offer');
  await screen.findByText('Activate it in the store, at the cash counter.');
  phone.place = placeOf('cafe-1');
  // After the refusal the button shows the reason but can still be pressed, which lets the
  // customer try again once they are back in the shop.
  await press('You need to be present at store to avail this offer');
  await screen.findByText('OfferTimer');
  expect(active()).toEqual(['cafe-1']);
});

test('pressing "Activate Offer" twice activates a store’s offer only once', async () => {
  await open();
  mockNextResponse({ key: 'activeStoreExclusiveOffers', isLost: true });
  const button = await screen.findByRole('button', { name: 'Activate Offer' });
  // Nothing is awaited between the two presses, so the second one comes while the first activation
  // is still running.
  fireEvent.press(button);
  fireEvent.press(button);
  await screen.findByText('OfferTimer');
  expect(requests('activeStoreExclusiveOffers')).toHaveLength(1);
});

test.each([
  ['COUNT_EXCEEDED', 'tara', 'Offer activation count exceeded'],
  ['active', 'vikram', 'Offer is activated'],
])(
  'if the state of a store’s offer is "%s", the button that activates the offer is disabled',
  async (_, person, title) => {
    await open(person);
    expect(await screen.findByRole('button', { name: title })).toBeDisabled();
  },
);

test('activating a shop’s offer ends the active offer of another shop, so the customer must confirm first', async () => {
  // The test customer Vikram has an active offer in the cafe.
  await open('vikram', 'books-1');
  // This first attempt is refused because of the offer in the cafe and opens the sheet. Declining
  // must leave the cafe's offer active.
  await press('Activate Offer');
  await press('Keep the other offer active');
  expect(active()).toEqual(['cafe-1']);

  await press('Only 1 offer can be activated at a time');
  // Waits until the second attempt has been sent. Otherwise, the failure prepared on the next line
  // could hit that request instead of the one that follows "Proceed with Activation".
  await waitFor(() => expect(requests('activeStoreExclusiveOffers')).toHaveLength(2));
  mockNextResponse({ key: 'activeStoreExclusiveOffers', status: 400 });
  await press('Proceed with Activation');
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try again.', 'long'));
  // The failure comes between the two steps: the cafe's offer has ended, and the new one hasn't
  // started.
  expect(active()).toEqual([]);
  // The offer in the cafe is already deactivated, so this only activates the new offer.
  await press('Proceed with Activation');
  await screen.findByText('OfferTimer');
  // A single deactivation over both confirmations shows that the page remembers the step that has
  // already succeeded.
  expect([active(), requests('deactivateOffer').length]).toEqual([['books-1'], 1]);
});

test('if the page of a nearby store can’t be loaded, the page closes and the customer sees one error message', async () => {
  mockNextResponse({ key: 'fetchOfferDetails', status: 500 });
  // This response has status 200 but reports an error in its body. Both requests of the page
  // therefore fail, which could produce two toasts.
  mockNextResponse({ key: 'checkStoreExclusiveOffers', status: 200, body: { error: true } });
  await open();
  await screen.findByText('home');
  // Lets pending work finish, so that a late second failure would still be seen by the checks
  // below.
  await act(async () => {});
  expect(screen.getByText('home')).toBeTruthy();
  expect(show.mock.calls).toEqual([['Please try again.', 'long']]);
});

test('a store’s page shows no error toast if the session has expired', async () => {
  mockNextResponse({ key: 'checkStoreExclusiveOffers', status: 401 });
  await open();
  // There is nothing to wait for when no toast is expected, so pending work is finished first.
  // Without this, the check could pass before the response has been handled.
  await act(async () => {});
  expect(show).not.toHaveBeenCalled();
});

test('if a notification about a nearby offer doesn’t name the store, the list of nearby brands opens', async () => {
  await signInAs('asha');
  // The params contain neither a shop nor store ids, which leads to the redirect.
  renderScreen(AroundYouOfferDetails, { calledFrom: 'PN' }, ['AroundYou']);
  await screen.findByText('AroundYou');
});
