/*
 * Tests how the page combines two separately loaded lists, and that unlocking needs a deliberate
 * confirmation. The sandbox answers the requests, and `mockNextResponse` makes one of them fail or
 * arrive late before the page is drawn or retried. `league` and `toUnlock` each stand for one
 * list, so finding their buttons shows which lists are visible.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { timeScale } from '../../../core/requests/timing';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { tap } from '../../../ui/testing/tap';
import ExclusivesScreen from './ExclusivesScreen';

const league = { name: 'Medal League' };
const toUnlock = { name: /Unlock/ };
const pressRetry = () => fireEvent.press(screen.getByRole('button', { name: 'Retry' }));

// Each row delays one request and names the button that depends on it, then the button of the
// other list.
test.each([
  ['festCampaign', toUnlock, league],
  ['getVisibleCampaign', league, toUnlock],
])('if the response of %s is late, all offers appear together', async (key, late, early) => {
  await signInAs('asha');
  // Another page has already loaded one list, and couldn't load the other.
  mockNextResponse({ key, status: 500 });
  await Promise.all([visibleCampaigns.fetchIfNeeded(), prizeCampaigns.fetchIfNeeded()]);
  // The refused fetch above has used up the first mocked answer, so this delay applies to the
  // request that the page sends itself.
  mockNextResponse({ key, delayMs: 500 });
  renderScreen(ExclusivesScreen);
  // The early list is already in its query, but the page must hold it back.
  expect(screen.queryByRole('button', early)).toBeNull();
  await screen.findByRole('button', early);
  // `getByRole` doesn't wait, so this passes only if the late list is drawn together with the
  // early one.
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
  // Checked right after the press, without waiting: a retry must not hide offers that are already
  // visible.
  screen.getByRole('button', league);
  await screen.findByRole('button', toUnlock);
});

test('the page says that there are no offers only if both lists are loaded', async () => {
  const asha = await signInAs('asha');
  Object.assign(asha.rewards, { leagues: [], campaigns: [] });
  // One list is now loaded and empty, while the other is unknown. That must count as an error, not
  // as "no offers".
  mockNextResponse({ key: 'festCampaign', status: 500 });
  renderScreen(ExclusivesScreen);
  await screen.findByText('We couldn’t load your campaigns.');
  expect(screen.queryByText(/no offers/)).toBeNull();
  pressRetry();
  await screen.findByText('There are no offers for you right now');
});

test('a double tap on a campaign spends no points, because the app asks first', async () => {
  timeScale.speed = 1;
  await signInAs('asha');
  renderScreen(ExclusivesScreen);
  await screen.findByRole('button', toUnlock);
  tap(/Unlock/);
  tap('Use 100 points');
  await act(() => sleep(1000));
  // The first tap on the confirm button comes straight after the sheet has opened, and must send
  // nothing. The same tap one second later sends exactly one request.
  expect(requests('campOptin')).toHaveLength(0);
  tap('Use 100 points');
  await act(() => sleep(100));
  expect(requests('campOptin')).toHaveLength(1);
});
