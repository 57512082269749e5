import { act, fireEvent, screen } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { timeScale } from '../../../core/requests/timing';
import { prizeCampaign } from '../../../sandbox/records/prizeCampaign';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { tap } from '../../../ui/testing/tap';
import ExclusivesScreen from './ExclusivesScreen';

const league = { name: 'Medal League' };
const toUnlock = { name: /Unlock/ };
const pressRetry = () => fireEvent.press(screen.getByRole('button', { name: 'Retry' }));

test.each([
  ['festCampaign', toUnlock, league],
  ['getVisibleCampaign', league, toUnlock],
])('if the response of %s is late, all offers appear together', async (key, late, early) => {
  await signInAs('asha');
  // Another page has already loaded one list, and couldn't load the other.
  mockNextResponse({ key, status: 500 });
  await Promise.all([visibleCampaigns.fetchIfNeeded(), prizeCampaigns.fetchIfNeeded()]);
  mockNextResponse({ key, delayMs: 500 });
  renderScreen(ExclusivesScreen);
  expect(screen.queryByRole('button', early)).toBeNull();
  await screen.findByRole('button', early);
  screen.getByRole('button', late);
});

test('if one list can’t be loaded, the other offers stay visible during a retry', async () => {
  await signInAs('asha');
  for (const key of ['festCampaign', 'getVisibleCampaign']) mockNextResponse({ key, status: 500 });
  renderScreen(ExclusivesScreen);
  await screen.findByText('We couldn’t load your campaigns.');
  mockNextResponse({ key: 'festCampaign', status: 500, delayMs: 500 });
  pressRetry();
  // The league appears only after the other request has failed.
  await screen.findByRole('button', league);
  screen.getByText(/^We couldn’t update your campaigns/);
  pressRetry();
  screen.getByRole('button', league);
  await screen.findByRole('button', toUnlock);
});

test('the page says that there are no offers only if both lists are loaded', async () => {
  const asha = await signInAs('asha');
  Object.assign(asha.rewards, { leagues: [], campaigns: [] });
  mockNextResponse({ key: 'festCampaign', status: 500 });
  renderScreen(ExclusivesScreen);
  await screen.findByText('We couldn’t load your campaigns.');
  expect(screen.queryByText(/no offers/)).toBeNull();
  pressRetry();
  await screen.findByText('There are no offers for you right now');
});

test.each([
  ['the offer before it was unlocked', false],
  ['an error message has appeared above the offers', true],
])('an offer that has moved because %s can’t be unlocked by accident', async (_, hasFailed) => {
  timeScale.speed = 1;
  const asha = await signInAs('asha');
  asha.rewards.campaigns.push(
    prizeCampaign({ uid: 'ST4', name: 'Late stamps', appData: { entryCost: 300 } }),
  );
  renderScreen(ExclusivesScreen);
  await screen.findAllByRole('button', toUnlock);
  await act(() => sleep(1000));

  if (hasFailed) mockNextResponse({ key: 'festCampaign', status: 500 });
  else asha.rewards.joinedCampaigns.push('ST3');
  prizeCampaigns.invalidate();
  await act(() => prizeCampaigns.fetchIfNeeded());
  for (const [pause, unlocked] of [
    [500, 0],
    [1000, 1],
  ] as const) {
    await act(() => sleep(pause));
    tap(/300/);
    await act(() => sleep(100));
    expect(requests('campOptin')).toHaveLength(unlocked);
  }
});
