/*
 * Checks where the tiles of the "Explore" section lead and which tiles are shown. The first tests
 * call `pressTile` directly with a fake navigation, so they need no rendered row. The later ones
 * render the modal for customers without a card, or the row itself, and let the stores drive what
 * appears. Each test starts signed in, with one known route and no recorded navigation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { setRoutePaths } from '../../../core/navigation/navigate';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import OpenDashboardModal from '../../../features/upi/openDashboard/OpenDashboardModal';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { useRechargeStartStore } from '../../bills/useRechargeStartStore';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { WEB_REDIRECTION_DATA } from '../../links/WEB_REDIRECTION_DATA';
import { useExploreDashboard } from '../../upi/explore/useExploreDashboard';
import { retryUpiHome } from '../../upi/home/useUpiHome';
import { useOpenDashboard } from '../../upi/useOpenDashboard';
import { ExploreDashboard } from './ExploreDashboard';
import { pressTile } from './pressTile';

const navigation = { navigate: jest.fn(), goBack: jest.fn(), currentRouteName: 'HomeScreen' };
const press = (redirectType?: string, redirectValue?: string) =>
  pressTile(navigation, { title: 'A tile', redirectionAction: { redirectType, redirectValue } });

beforeEach(async () => {
  // Registers the only screen that a `SCREEN` tile can open here, so `NoSuchScreen` must lead
  // nowhere.
  setRoutePaths({ RentDashboard: ['RentDashboard'] });
  // All tests share this mock, so calls from the previous test would otherwise be counted.
  navigation.navigate.mockClear();
  await signInAs('asha');
});

// The last column lists all expected calls of `navigate`, and an empty list means that the press
// does nothing. The type `toString` is a name that every plain object inherits, so it must not be
// taken for a known type.
test.each([
  ['WEB', 'https://a.example/_realId_', [['ExternalLink']]],
  ['WEB', '', []],
  ['SCREEN', 'RentDashboard', [['RentDashboard', undefined]]],
  ['SCREEN', 'NoSuchScreen', []],
  ['OFFER', '', [['Offers']]],
  ['OFFER', '4711', [['MerchantOffers']]],
  ['EMI_OFFER', '', [['EmiOffersDashboard']]],
  ['EXCLUSIVE', '', [['Offers']]],
  ['VYNSTORE_BILL', '', [['Store']]],
  ['VYNSTORE_BILL', 'MOBILE_PREPAID', [['RechargeStart']]],
  ['POPUP', 'x', []],
  ['toString', 'x', []],
  ['OFFER', undefined, []],
  [undefined, 'x', []],
])(
  'a tile in the "Explore" section opens a page only if its type and value are valid (type %s, value %p)',
  (type, value, opened) => {
    press(type, value);
    expect(navigation.navigate.mock.calls).toEqual(opened);
    if (value === 'MOBILE_PREPAID')
      expect(useRechargeStartStore.getState().subCategory).toBe('MOBILE_PREPAID');
    if (opened[0]?.[0] === 'ExternalLink') expect(WEB_REDIRECTION_DATA.url).toBe(value);
  },
);

test('a tile in the "Explore" section can start the UPI setup, but can’t report the setup as successful', () => {
  const start = jest.fn();
  const end = jest.fn();
  const listeners = [
    RupayActivation.eventSubscriber.addListener('SETUP', start),
    RupayActivation.eventSubscriber.addListener('PINSET_SUCCESS', end),
  ];
  press('UPI', 'SETUP');
  press('UPI', 'PINSET_SUCCESS');
  // `addListener` returns the function that removes the listener.
  for (const stop of listeners) stop();
  expect(start).toHaveBeenCalledTimes(1);
  expect(end).not.toHaveBeenCalled();
});

test('if a customer without a credit card taps a feature that needs the card, the app offers them the card', async () => {
  // The modal navigates through `NavigationService` and not through the fake `navigation`, so the
  // test has to watch the prototype.
  const open = jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation(() => {});
  GLOBAL_DATA.skipToUpi = 'APPROVED';
  render(<OpenDashboardModal />);
  // `act` lets the modal render the change before the test looks for its button.
  act(() => press('OFFER', ''));
  expect(navigation.navigate).not.toHaveBeenCalled();
  fireEvent.press(await screen.findByText('Can I get this card?'));
  expect(open).toHaveBeenCalledWith('StatusScreen');
  expect(useOpenDashboard.getState().modalState).toBe('HIDDEN');
});

test('the "Explore" section shows all tiles from the backend except the tile for UPI', async () => {
  // The row doesn't load its own tiles, so the test queues a response and calls the store as the
  // page would.
  const load = (status: number, body?: unknown) => {
    mockNextResponse({ key: 'fetchDashboardButtons', status, body });
    return act(() => useExploreDashboard.getState().getDashboardButtons());
  };
  render(<ExploreDashboard navigation={navigation} />);
  // The `null` entry and the tile with wrong field types must not crash the row or hide the valid
  // tile.
  await load(200, {
    data: [
      { id: 'QuorvelUPI', title: 'UPI' },
      null,
      {
        title: 'Rent',
        tag: 'New',
        redirectionAction: { redirectType: 'SCREEN', redirectValue: 'RentDashboard' },
      },
      { title: { text: 'x' }, iconUrl: 7, redirectionAction: 'none' },
    ],
  });
  expect(screen.queryByText('UPI')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /Rent/ }));
  expect(navigation.navigate).toHaveBeenCalledTimes(1);

  // A failed request keeps the tiles that are already shown, but a successful response without
  // tiles removes the whole section.
  await load(401);
  screen.getByText('Rent');
  await load(200, {});
  expect(screen.toJSON()).toBeNull();
  // Simulates that the customer returns to the home page.
  act(retryUpiHome);
  // No response is queued for this reload, so the tiles come from the sandbox's normal answer.
  await screen.findByText('Explore');
});
