/*
 * Tests the campaign banners by queuing replies for the `festCampaign` request, rendering the
 * component for the signed-in customer and checking what is shown or navigated to. Tests must
 * queue a reply before they call `show`, because the component starts loading as soon as it is
 * mounted. The remote config and the `navigation` mock are shared by the tests, so the hooks
 * around each test set them up and put them back.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { remoteDefaults } from '../../core/config/remoteDefaults';
import { setRoutePaths } from '../../core/navigation/navigate';
import { useSessionExpiry } from '../../core/session/sessionExpiry';
import { os } from '../../platform/os';
import { campaign } from '../../sandbox/records/campaign';
import { mockNextResponse, requests, signInAs } from '../../sandbox/testing';
import { BannerComponent } from './BannerComponent';
import { getHeaderText } from './getHeaderText';

const navigation = { navigate: jest.fn(), goBack: jest.fn(), currentRouteName: 'HomeScreen' };
/**
 * Takes unchecked entries, so that a test can also put `null` or incomplete campaigns in the list.
 */
const answer = (...campaignList: unknown[]) =>
  mockNextResponse({ key: 'festCampaign', status: 200, body: { campaignList } });
const show = () => render(<BannerComponent screenName="HomeScreen" navigation={navigation} />);

beforeEach(async () => {
  setRoutePaths({ ReferralProgram: ['ReferralProgram'] });
  // Without offer tiles, the home page has nothing but banners to show. Tiles would keep the
  // section visible in the tests that expect it to be empty.
  remoteConfigValues.offersSectionConfig = {};
  navigation.navigate.mockClear();
  await signInAs('asha');
});
afterEach(() => {
  // The tests assign to the shared config object directly, which `restoreAllMocks` can't undo.
  // That call does restore the replaced `os.name`.
  Object.assign(remoteConfigValues, remoteDefaults());
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['HomeScreen', 0, ''],
  ['HomeScreen', 1, 'Offer For You'],
  ['Store', 2, 'Offers For You'],
  ['DashBoardEmi', 1, 'Top EMI Offer'],
  ['FamilyPrimaryDashboard', 3, ''],
  ['BudgetSpendsPlanner', 1, 'Insights'],
])(
  'the title above campaign banners depends on the page and the number of banners (page %s, %i banner(s), title "%s")',
  (screenName, count, title) => {
    expect(getHeaderText(screenName, count)).toBe(title);
  },
);

test('each page shows only its own campaign banners', async () => {
  // Only the last two entries end up on the home page, hence the plural title. The last one has a
  // number as its name, so its button gets the fallback label "Offer". `getByRole` fails on
  // several matches, so this also proves that "U0" isn't shown.
  answer(
    null,
    { campaign: { uid: 'U0' } },
    campaign({ name: 'For the store', screenName: 'Store' }),
    campaign({ name: 'Friends', redirectType: 'SCREEN', redirectValue: 'ReferralProgram' }),
    { campaign: { uid: 'U9', name: 7, additionalData: { appAdditionalData: { screenName: 'HomeScreen' } } } },
  );
  show();
  await screen.findByText('Offers For You');
  expect(screen.queryByRole('button', { name: 'For the store' })).toBeNull();
  expect(requests('festCampaign')[0].query).toEqual({ type: 'B' });

  // A banner without a name, an image or a redirection is shown, but a press does nothing.
  fireEvent.press(screen.getByRole('button', { name: 'Offer' }));
  expect(navigation.navigate).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Friends' }));
  expect(navigation.navigate).toHaveBeenCalledWith('ReferralProgram', expect.anything());
});

test.each([500, 0])(
  'the campaign banners take up no space if they can’t be loaded (status %i)',
  async (status) => {
    mockNextResponse({ key: 'festCampaign', status });
    show();
    await waitFor(() => expect(screen.toJSON()).toBeNull());
  },
);

test('if the session has expired, the request for campaign banners opens the login dialog', async () => {
  mockNextResponse({ key: 'festCampaign', status: 401 });
  show();
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
});

test('the remote config can delay the campaign banners on iPhones by two seconds', async () => {
  jest.replaceProperty(os, 'name', 'ios');
  // The visibility is read once when the component mounts, so the second value below needs a new
  // render.
  remoteConfigValues.iOSBannerVisibility = 3;
  show();
  expect(screen.toJSON()).toBeNull();

  // The fake timers must be in place before the render that starts the delay. The checks then fall
  // at 1900 ms and 2100 ms, on either side of the 2000 ms limit.
  jest.useFakeTimers();
  remoteConfigValues.iOSBannerVisibility = 2;
  answer(campaign());
  show();
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(screen.queryByText('Offer For You')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  screen.getByText('Offer For You');
});
