/*
 * Tests the "Manage" grid from the formatting of a status up to taps on rendered tiles, and the
 * token banner. Most tests run against the sandbox, where a response can be replaced for one
 * request and the sent requests and reports can be inspected.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { FEATURES_CONFIG_DATA } from '../../../shared/card/FEATURES_CONFIG_DATA';
import type { ManageItemId, ManageStatus } from '../../../shared/card/manage/ManageItem';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { familyList } from '../../../shared/family/familyList';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { TokenBanner } from '../banners/TokenBanner';
import { getUiConfigManageList } from './getUiConfigManageList';
import { MANAGE_LIST } from './MANAGE_LIST';
import { ManageList } from './ManageList';
import { ManageListService } from './ManageListService';

// Returns the result of signInAs, so Jest waits for the sign-in before it starts the test.
beforeEach(() => signInAs('asha'));

// The last column is the tile's value, or its `uiState` if it has no value. The FD row shows that
// `isMissing` wins over a count, and the FAMILY row that the count comes from the family list: its
// 8 EMIs are ignored.
test.each<[ManageItemId, ManageStatus, string | number]>([
  ['EMI', { activeEmi: 0 }, 'TEXTUAL'],
  ['EMI', { activeEmi: 3 }, '03'],
  ['EMI', { activeEmi: 12 }, 12],
  ['EMI', {}, 'TEXTUAL'],
  ['SUBSCRIPTION', { activeSubs: 9 }, '09'],
  ['SUBSCRIPTION', {}, 'TEXTUAL'],
  ['FD', { activeFds: 1, isMissing: true }, 'TEXTUAL'],
  ['RENT', { isLocked: true }, 'LOCKED'],
  ['PLCC', { eligible: false }, 'LOCKED'],
  ['PLCC', { eligible: true }, 'TEXTUAL'],
  ['FAMILY', { activeEmi: 8 }, '02'],
  ['TOKENS', {}, 'TEXTUAL'],
])('in the "Manage" grid, the tile %s with the status %j shows %s', (id, status, shown) => {
  // Only the FAMILY row reads this count, which becomes "02".
  familyList.setData({ addOnMembersCount: 2 });
  const { uiState, value } = getUiConfigManageList(status, id);
  expect(value ?? uiState).toBe(shown);
});

test('the "Manage" grid contains only the features that are available to the customer', () => {
  // A function, because the list has to be built again after each change of the global data.
  const listed = () => MANAGE_LIST(jest.fn(), { navigate: jest.fn() }).map(({ id }) => id);
  FEATURES_CONFIG_DATA.featuresConfig[0] = null;
  expect(listed()).not.toContain('EMI');
  expect(listed()).not.toContain('TRIPS');
  FEATURES_CONFIG_DATA.featuresConfig[0] = { EMI: {}, TRIP_MODE: {} };
  expect(listed()).toEqual(expect.arrayContaining(['EMI', 'TRIPS', 'FAMILY', 'TOKENS', 'CONTROLS']));
  GLOBAL_DATA.relationshipLevel = 1;
  expect(listed()).not.toContain('FAMILY');
});

test('if the EMI tile and the EMI section of the card tab load at the same time, only one request is sent', async () => {
  // Both calls start before either response arrives, so they share one request.
  await Promise.all([emiSummary.fetchIfNeeded(), ManageListService.getEmis()]);
  expect(requests('getCardholderInstallmentSummary')).toHaveLength(1);
  // The earlier request has finished by now, so getEmis sends a new one instead of reusing the
  // result. The 2 below is the total.
  await ManageListService.getEmis();
  expect(requests('getCardholderInstallmentSummary')).toHaveLength(2);
});

test('if a feature in the "Manage" grid is unavailable, a tap on its tile shows a message', async () => {
  // The two tiles reach the sheet in different ways: VynCash loads but is locked because the
  // customer isn't eligible, while the request for Rent fails.
  mockNextResponse({ key: 'plccEligibleData', status: 200, body: { eligible: false } });
  mockNextResponse({ key: 'rentFeature', status: 500 });
  renderScreen(() => <ManageList getPlccBanner={jest.fn()} navigation={useNavigation()} />, undefined, [
    'CardControlsNavigator',
  ]);
  for (const [tile, title] of [
    ['Rent', 'Unable to Fetch'],
    ['VynCash', 'Feature Unavailable'],
  ]) {
    // A tile has no title while its placeholder is shown, so this waits until its request has
    // ended.
    fireEvent.press(await screen.findByText(tile));
    expect(screen.getByText(title)).toBeTruthy();
    fireEvent.press(screen.getByText('Okay'));
    // The sheet has to be gone before the next pass, because all tiles share it.
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  }
  const log = phone.reports.map(({ params }) => params);
  // Comes from the press on VynCash. The failed Rent tile opens the sheet without logging an
  // action.
  expect(log).toContainEqual(expect.objectContaining({ action: 'Action_ManageCard', status: 'Locked' }));
  fireEvent.press(screen.getByText('Card controls'));
  expect(screen.getByText('CardControlsNavigator')).toBeTruthy();
});

test('if the status of a feature couldn’t be loaded, the card tab loads the status again at the next visit', async () => {
  mockNextResponse({ key: 'rentFeature', status: 500 });
  const { navigation } = renderScreen(
    () => <ManageList getPlccBanner={jest.fn()} navigation={useNavigation()} />,
    undefined,
    ['CardControlsNavigator'],
  );
  // Waits for the failure before leaving, because ManageCard loads again at focus only if the last
  // request failed or the item asks for it.
  await screen.findByText('Unable to fetch');
  fireEvent.press(screen.getByText('Card controls'));
  act(() => navigation.goBack());
  // The replaced response was used up by the first request, so the second one succeeds and the
  // tile shows its description.
  await screen.findByText('Pay your rent');
  expect(screen.queryByText('Unable to fetch')).toBeNull();
  // The other tiles send no more requests.
  expect(requests('plccEligibleData')).toHaveLength(1);
});

test.each([
  ['divya', false],
  ['asha', true],
])(
  'the banner about merchants that save the card is visible to the test customer %s: %s',
  async (name, isVisible) => {
    // Replaces the customer that `beforeEach` has signed in.
    await signInAs(name);
    // Must come before the render, because TokenBanner reads the card networks only when it
    // mounts.
    await new CardDetailsList().refreshCardDetailList();
    renderScreen(() => <TokenBanner navigation={useNavigation()} />);
    expect(screen.queryByText('Create New Tokens') !== null).toBe(isVisible);
    // The report is expected in both cases, also when the banner is hidden.
    expect(phone.reports).toContainEqual(
      expect.objectContaining({ params: { pageName: 'Page_MyQuorvel', TokenBannerVisible: isVisible } }),
    );
  },
);
