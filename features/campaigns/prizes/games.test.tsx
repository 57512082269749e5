/*
 * Renders the pages of the prize chests and the slot machine against the sandbox backend, presses
 * their main button, and checks which unlock requests are sent and what happens to the points.
 * `openGame` prepares a page whose next prize must be bought; tests that need a prize already won
 * sign in and call `renderGame` themselves. Sandbox data and mocked responses have to be set
 * before the step that loads them, because the pages work with cached data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ChestDetails from '../chests/ChestDetails';
import { chestCampaigns } from '../history/chestCampaigns';
import Jackpot from '../jackpot/Jackpot';
import { campaignWinnings } from './campaignWinnings';

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
const reducesMotion = jest.spyOn(displayInfo, 'reducesMotion');
// Some tests turn the animation on, so the default is restored before each test. With reduced
// motion, a press leads to the request without a long wait.
beforeEach(() => reducesMotion.mockReturnValue(true));

/**
 * Loads the campaign through the app's own queries, so a customer must be signed in first. For
 * "CH1" it takes the first chest campaign, which the sandbox must therefore list first.
 */
async function renderGame(uid: 'CH1' | 'J1') {
  if (uid === 'CH1')
    renderScreen(ChestDetails, { campaign: (await chestCampaigns.fetch())[0] }, ['StampHistory']);
  else
    renderScreen(Jackpot, {
      jackpot: (await prizeCampaigns.fetch()).find((each) => each.uid === uid)?.entry,
    });
}

/**
 * Logs in as Asha and opens a campaign: "CH1" has prize chests, "J1" has a slot machine. Both charge 500 points for a
 * prize.
 */
async function openGame(uid: 'CH1' | 'J1') {
  const asha = await signInAs('asha');
  const campaign = asha.rewards.campaigns.find((each) => each.uid === uid);
  if (!campaign) throw new Error(`There is no ${uid}`);
  // With no unopened prize left, the button has to offer a purchase. This must happen before the
  // page loads the winnings.
  for (const win of campaign.wins) win.status = 'CREDITED';
  await renderGame(uid);
  const button = await screen.findByRole('button', { name: /^Use 500 points to / });
  await waitFor(() => expect(button).toBeEnabled());
  return { asha, campaign, button };
}

test.each(['CH1', 'J1'] as const)(
  'if a prize in the campaign %s has become more expensive, the customer sees the new price and no points are spent',
  async (uid) => {
    const { asha, campaign, button } = await openGame(uid);
    // Only the backend knows the new price; the page still shows 500. The press reads the price
    // again, finds 1500 instead of 500, and stops before the unlock request.
    campaign.appData.perWinCost = 1500;
    fireEvent.press(button);
    const dearer = await screen.findByRole('button', { name: /^Use 1,500 points to / });
    expect(show).toHaveBeenLastCalledWith(
      'This prize now costs 1,500 points. Your points were not used.',
      'long',
    );
    expect([requests('stampUnlock').length, asha.rewardPoints]).toEqual([0, 4200]);

    // Now the price on the button matches the backend's, and 4200 points cover 1500, so the second
    // press does buy the prize.
    await waitFor(() => expect(dearer).toBeEnabled());
    fireEvent.press(dearer);
    await waitFor(() => expect(requests('stampUnlock')).toHaveLength(1));
  },
);

test('no points are spent on a prize chest if its price can’t be loaded', async () => {
  const { button } = await openGame('CH1');
  // The page has already loaded, so this failure hits the price check that follows the press.
  mockNextResponse({ key: 'festCampaign', status: 500 });
  fireEvent.press(button);
  await screen.findByText(/Your points were not used\.$/);
  expect(requests('stampUnlock')).toEqual([]);
});

test.each([
  ['CH1', 'Open prize chest'],
  ['J1', 'Spin'],
] as const)(
  'if the points balance can’t be loaded, the customer can still open a prize that they have already won (campaign: %s)',
  async (uid, name) => {
    const asha = await signInAs('asha');
    await pointsBalance.fetch();
    mockNextResponse({ key: 'fetchRewardPointsBalance', status: 500 });
    // The winnings are held back by 500 ms, while the balance request fails without such a delay.
    mockNextResponse({ key: 'revTrans', delayMs: 500 });
    reducesMotion.mockReturnValue(false);
    await renderGame(uid);
    const button = await screen.findByRole('button', { name });
    await waitFor(() => expect(button).toBeEnabled());
    fireEvent.press(button);
    // The balance arrives while the animation is running. The prize must still be free.
    await act(() => pointsBalance.fetch());
    await waitFor(() => expect(requests('stampUnlock')).toHaveLength(1));
    // Once the balance is known, `nextSpin` would rather buy, since 4200 points cover the price of
    // 500. A body with a token instead of a `campaignUid` proves that the choice made at the press
    // still counts.
    expect(requests('stampUnlock')[0].body).toEqual({ token: expect.any(String) });
    expect(asha.rewardPoints).toBeGreaterThanOrEqual(4200);
  },
);

test('if the customer has already opened a free prize chest on another phone, the app buys no chest instead', async () => {
  const asha = await signInAs('asha');
  reducesMotion.mockReturnValue(false);
  await renderGame('CH1');
  const free = await screen.findByRole('button', { name: 'Open prize chest' });
  await waitFor(() => expect(free).toBeEnabled());
  fireEvent.press(free);
  // The press has already chosen the free chest. Changing the backend now makes that choice
  // outdated before the request is sent.
  for (const { wins } of asha.rewards.campaigns) for (const win of wins) win.status = 'CREDITED';
  // The app loads the chests again while the chest is shaking.
  await act(() => campaignWinnings('CH1').refetch());
  const paid = await screen.findByRole('button', { name: 'Use 500 points to open a chest' });
  // The animation can outlast the default waiting time of `waitFor`, which is one second.
  await waitFor(() => expect(paid).toBeEnabled(), { timeout: 4000 });
  expect(requests('stampUnlock')).toEqual([]);

  fireEvent.press(paid);
  await waitFor(() => expect(requests('stampUnlock')).toHaveLength(1), { timeout: 4000 });
  expect(requests('stampUnlock')[0].body).toEqual({ campaignUid: 'CH1' });
});

test('the price of a prize chest is only visible if the next chest costs points', async () => {
  const asha = await signInAs('asha');
  await renderGame('CH1');
  const free = await screen.findByRole('button', { name: 'Open prize chest' });
  await waitFor(() => expect(free).toBeEnabled());
  expect(screen.queryByText(/unlock this offer/i)).toBeNull();

  for (const { wins } of asha.rewards.campaigns) for (const win of wins) win.status = 'CREDITED';
  // The price is 500, so a balance of 300 leaves 200 points missing. Both queries are refetched
  // because the page only sees cached data.
  asha.rewardPoints = 300;
  await act(() => Promise.all([pointsBalance.refetch(), campaignWinnings('CH1').refetch()]));
  screen.getByText('200 Points more to unlock this offer');
});

test('a prize that costs points can’t be opened while the points balance is unknown', async () => {
  const { button } = await openGame('CH1');
  mockNextResponse({ key: 'fetchRewardPointsBalance', status: 500 });
  // The refetch rejects, which would otherwise fail the test. The balance loaded earlier must no
  // longer enable the button.
  await act(() => pointsBalance.refetch().catch(() => {}));
  expect(button).toBeDisabled();
});

test('the page of a slot machine links to its terms, even if it lists none itself', async () => {
  const { campaigns } = (await signInAs('asha')).rewards;
  const slots = campaigns.find(({ uid }) => uid === 'J1');
  // Changes the sandbox campaign in place, so it must run before the page loads it.
  Object.assign(slots?.appData ?? {}, { terms: [], termsUrl: 'https://example.com/terms' });
  await renderGame('J1');
  await screen.findByRole('link', { name: 'click here' });
});
