/*
 * Tests the swipe that activates a store offer, from the first state of the offer to the request,
 * the toast and the text that follow. Each test opens the component with its own offer data,
 * prepares the phone or the next response, and then swipes. The responses must be prepared before
 * the swipe, because the swipe starts the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { OUTCOME_UNKNOWN } from '../../../core/requests/sendOnce';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { SwipableComponent } from './SwipableComponent';

const show = jest.fn();
const SWIPE = 'Swipe to activate   >>';

beforeEach(async () => {
  await signInAs('asha');
  // All tests share this mock, so calls left from an earlier test would break the check that no
  // toast was shown.
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

/**
 * The shop and the offer's id are fixed; only the offer data varies, and it determines the first
 * state.
 */
const open = (offer: object) =>
  renderScreen(
    () => (
      <SwipableComponent
        exclusiveOfferData={offer}
        shop={{ storeUuid: 'st-1', record: {} }}
        offerUUId="x-1"
        navigation={{ navigate: jest.fn() }}
        setSwipeEnabled={() => {}}
      />
    ),
    undefined,
  );
/**
 * Uses the swiper's accessibility action instead of simulating a drag.
 */
const swipe = () => fireEvent(screen.getByRole('button', { name: SWIPE }), 'accessibilityAction');
const canActivate = { customerExclusiveOfferState: 'EXCLUSIVE_OFFER_CONSTRUCT_GENERATED' };

test('swiping activates a store offer and starts its countdown', async () => {
  open(canActivate);
  // The place is set after the screen has opened but before the swipe, and the request below must
  // contain it.
  phone.place = { latitude: 12.97, longitude: 77.59 };
  // This is 3725 seconds ahead, or 1 h 2 min 5 s. The pattern below leaves the last digit open,
  // because time passes during the test.
  const expiry = Date.now() + 3_725_000;
  mockNextResponse({
    key: 'activeStoreExclusiveOffers',
    status: 200,
    body: { exclusiveOfferActivationState: 'ACTIVATED', expiry },
  });
  // Both swipes happen in one `act`, so the second comes before the loader has replaced the
  // swiper. Only one request may result.
  act(() => {
    swipe();
    swipe();
  });
  await screen.findByText('Offer Activated');
  expect(screen.getByText(/^01 : 02 : 0/)).toBeTruthy();
  expect(requests('activeStoreExclusiveOffers').map(({ body }) => body)).toEqual([
    { physicalStoreUuid: 'st-1', offerUuid: 'x-1', customerLat: 12.97, customerLon: 77.59 },
  ]);
});

test('a store offer can be activated with an approximate location', async () => {
  phone.permissions.LOCATION = 'limited';
  open(canActivate);
  swipe();
  await waitFor(() => expect(requests('activeStoreExclusiveOffers')).toHaveLength(1));
});

// A status of 0 stands for no response. In the third case the request succeeds but names no state,
// so the server's description becomes the toast.
test.each([
  ['is refused', { status: 400 }, 'Something went wrong! Please try again later'],
  ['gets no response', { status: 0 }, OUTCOME_UNKNOWN],
  [
    'returns no state',
    { status: 200, body: { activationDescription: 'Ask at the desk' } },
    'Ask at the desk',
  ],
])('if the request to activate a store offer %s, the customer can try again', async (_, answer, message) => {
  open(canActivate);
  mockNextResponse({ key: 'activeStoreExclusiveOffers', ...answer });
  swipe();
  // Gives the answer and the state updates after it a chance to finish before the checks.
  await act(async () => {});
  expect(await screen.findByRole('button', { name: SWIPE })).toBeTruthy();
  expect(show.mock.lastCall?.[0]).toBe(message);
});

test('without location access, the customer learns why the store offer wasn’t activated', async () => {
  phone.permissions.LOCATION = 'blocked';
  open(canActivate);
  swipe();
  await act(async () => {});
  expect(await screen.findByRole('button', { name: SWIPE })).toBeTruthy();
  expect(show).toHaveBeenCalledWith('Please grant location access to activate the offer!');
  // Without a location, the activation must stop before it sends anything.
  expect(requests('activeStoreExclusiveOffers')).toEqual([]);
});

test('if the session has expired when the customer activates a store offer, the login dialog opens', async () => {
  open(canActivate);
  mockNextResponse({ key: 'activeStoreExclusiveOffers', status: 401 });
  swipe();
  await act(async () => {});
  expect(await screen.findByRole('button', { name: SWIPE })).toBeTruthy();
  expect(useSessionExpiry.getState().isExpired).toBe(true);
  // The dialog already tells the customer what happened, so a toast must not appear as well.
  expect(show).not.toHaveBeenCalled();
});

// The first offer has no description and gets the default text. In the last one, an `expiry` of 1
// is long past, so the countdown ends at once and the active offer turns into an expired one.
test.each([
  [{ customerExclusiveOfferState: 'COUNT_EXCEEDED' }, 'You cannot avail this offer right now!'],
  [{ customerExclusiveOfferState: 'FAR_FROM_STORE', description: 'Come nearer' }, 'Come nearer'],
  [{ customerExclusiveOfferState: 'EXCLUSIVE_OFFER_ACTIVE', expiry: 1 }, 'Offer Expired'],
])('a store offer with the data %p shows the text %p', async (offer, text) => {
  open(offer);
  expect(await screen.findByText(text)).toBeTruthy();
});
