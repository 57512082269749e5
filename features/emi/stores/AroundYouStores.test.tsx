/*
 * Tests the section with nearby stores against sandbox responses: the order of the list, filters,
 * failed requests and refused location access. Most tests sign in a customer, set the phone's
 * permission and then count the store cards by name. The last test calls `offerBadges` directly,
 * without rendering anything.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { offerBadges } from '../../../shared/nearby/stores/offerBadges';
import { physicalStoresCache } from '../../../shared/nearby/stores/physicalStoresCache';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { AroundYouStores } from './AroundYouStores';

const show = jest.fn();
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

/**
 * The permission must be set before rendering, because the section looks for the customer as soon
 * as it appears.
 */
async function open(person: string, location: 'granted' | 'blocked' = 'granted') {
  await signInAs(person);
  phone.permissions.LOCATION = location;
  renderScreen(() => <AroundYouStores navigation={{ navigate: jest.fn() }} />, undefined);
}
/**
 * Waits for the cards and fails if none appear, so it can't return 0. Tests for a missing card
 * need `queryByRole`.
 */
const cards = async (name: string) => (await screen.findAllByRole('button', { name })).length;

test('the list of nearby stores begins with the store that has an active offer', async () => {
  await open('vikram');
  // The store with the active offer has two cards, one at the front and one among the nearby
  // stores. The cache below must still contain it only once.
  expect(await cards('Blue Lantern Cafe')).toBe(2);
  expect(physicalStoresCache.physicalStores.filter(({ storeUuid }) => storeUuid === 'cafe-1')).toHaveLength(
    1,
  );
  expect(requests('emiStoreLocator')[0].query).toMatchObject({
    radiusInMeters: '5000',
    storeGiftVouchers: 'true',
  });
});

test('the list of nearby stores shows only the results for the current filter', async () => {
  await open('asha');
  await cards('Blue Lantern Cafe');
  // Delays the answer to the first filter, so it arrives after the answer to the second one.
  mockNextResponse({ key: 'emiStoreLocator', delayMs: 30 });
  fireEvent.press(screen.getByRole('radio', { name: 'Food & Dining' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Electronics' }));
  await cards('Kaveri Electronics, FC Road');
  // Waits 60 ms, longer than the delay of 30 ms. Without this, the check would run before the late
  // answer could do any harm.
  await new Promise((resolve) => setTimeout(resolve, 60));
  expect(screen.queryByRole('button', { name: 'Blue Lantern Cafe' })).toBeNull();
});

test.each([
  [401, 'Something went wrong!'],
  [500, 'Error in service!'],
  [0, 'Something went wrong!'],
])(
  'if the search for nearby stores fails with status %i, the customer can try again',
  async (status, text) => {
    // Must come before `open`, because opening starts the search. The response is used once, so
    // the search after "Retry" succeeds.
    mockNextResponse({ key: 'emiStoreLocator', status });
    await open('asha');
    fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
    expect(show).toHaveBeenCalledWith(text, 'long');
    expect(await cards('Blue Lantern Cafe')).toBe(1);
  },
);

test('nearby stores appear after the customer has allowed location access in the settings', async () => {
  await open('asha', 'blocked');
  fireEvent.press(await screen.findByRole('button', { name: 'Grant Access' }));
  // With blocked access, the button opens the phone's settings instead of asking for permission.
  await waitFor(() => expect(phone.openedLinks).toEqual(['settings:']));
  expect(await cards('Blue Lantern Cafe')).toBe(1);
});

test('if Location Services are off on an iPhone, the list of nearby stores explains where to turn them on', async () => {
  // Location Services are switched off for the whole phone here, which needs a different
  // explanation from a refused permission.
  os.name = 'ios';
  phone.isPlaceOn = false;
  await open('asha', 'blocked');
  await screen.findByText('Turn on Location Services in Settings › Privacy & Security');
});

// The second value is the complete list of toasts: none for status 500 and exactly one if there is
// no response.
test.each([
  [500, []],
  [0, [['Something went wrong while fetching exclusive offer. Please come back later!', 'long']]],
])(
  'if the stores with active offers can’t be loaded (status %i), the other nearby stores still appear',
  async (status, toasts) => {
    mockNextResponse({ key: 'getActivatedOfferStores', status });
    await open('asha');
    await cards('Blue Lantern Cafe');
    expect(show.mock.calls).toEqual(toasts);
  },
);

test('if a nearby store has five offers, its tile shows two offer logos and the number of remaining offers', () => {
  const offers = ['a', 'b', 'c', 'd', 'e'].map((logUrl) => ({
    offerType: 'STORE_STATIC_OFFER',
    metaData: { data: { logUrl } },
  }));
  // Two of the five logos are shown, which leaves 5 − 2 = 3 as the number of remaining offers.
  expect(offerBadges({ offers, storeGifts: 'none' })).toEqual({
    showExclusive: false,
    exclusiveLogo: undefined,
    showGiftCard: false,
    staticLogos: ['a', 'b'],
    extraStatic: 3,
  });
});
