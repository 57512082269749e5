/*
 * Tests the rewards tab as a whole, with sandbox customers who differ in their progress towards 5X
 * points. `openDashboard` signs a customer in and renders the tab past its introduction. Special
 * answers of the backend are queued with `mockNextResponse`, which has to happen before the tab
 * requests them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { monthBack } from '../../../core/helpers/monthsBack';
import { setServerTime } from '../../../core/helpers/serverTime';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { ConfigManager } from '../../../shared/card/ConfigManager';
import { renderScreen } from '../../../ui/testing/renderScreen';
import NewRewards from './NewRewards';

/**
 * Screens that the tab can navigate to. The tests recognise an opened screen by its name, which
 * appears as text.
 */
const others = ['FiveXUnlock', 'VorEdovDashboard', 'FiveXCategoryScreen', 'Offers'];
/**
 * Waits for the button, because parts of the tab appear only after their data has arrived.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * The order matters: the features belong to the customer who has signed in, and both introduction
 * keys must be stored before rendering. Otherwise `useIntroduction` would show the introduction
 * instead of the dashboard.
 */
async function openDashboard(name: string) {
  const person = await signInAs(name);
  await ConfigManager.getPersonalizedFeatures();
  await keyValueStore.set('rewardStartStatus', 'started');
  await keyValueStore.set('swipeHowItWorks', 'swiped');
  renderScreen(NewRewards, undefined, others);
  return person;
}

// One customer lacks three categories and the other lacks one, which covers both the plural and
// the singular.
test.each([
  [
    'uday',
    'Spend on 3 categories to unlock 5X Points on top 2 categories',
    'by spending on 3 categories',
    'Spend on 3 categories to Unlock 5X Multiplier',
  ],
  [
    'ekta',
    'Spend on 1 more category to unlock 5X Multiplier to get 12865.00 on top 2 categories',
    'by spending on 1 more category',
    'Spend on 1 category to Unlock 5X Multiplier',
  ],
])(
  'all texts on the rewards tab agree on how many spending categories are missing for 5X points (customer: %s)',
  async (name, sentence, progress, title) => {
    await openDashboard(name);
    for (const text of [sentence, progress]) expect(await screen.findByText(text)).toBeVisible();
    await press('Details');
    expect(screen.getByText(title)).toBeVisible();
  },
);

test('if the customer gets 5X reward points this month, "Details" on the rewards tab opens the page about them', async () => {
  await openDashboard('winston');
  await press('Details');
  await screen.findByText('FiveXUnlock');
});

test('if the 5X points aren’t confirmed yet, "Details" on the rewards tab shows the expected points', async () => {
  // The entries have points but nothing that confirms the 5X bonus. The response is queued before
  // the tab opens, so its first request for the summary gets it.
  const categoryPointDetails = [120, 80, 5].map((actualPoints) => ({ actualPoints }));
  mockNextResponse({ key: 'rewardPointsSummary', status: 200, body: { categoryPointDetails } });
  await openDashboard('winston');
  await press('Details');
  expect(screen.getByText('Your extra 5X points')).toBeVisible();
});

// The customers cover different results for this month, and both possible messages for last month.
test.each([
  ['xavier', 'Great!', 'Total 5X Earning'],
  ['yuvraj', 'Congratulations!', 'Oops, missed earning 5x bonus last month'],
  ['zarina', 'Oh no!', 'Oops, missed earning 5x bonus last month'],
])(
  'the rewards tab shows whether the customer got 5X points this month and last month (customer: %s, message: %s)',
  async (name, now, before) => {
    await openDashboard(name);
    await screen.findByText(now);
    fireEvent.press(screen.getByRole('tab', { name: 'Last Month' }));
    expect(screen.getByText(before)).toBeVisible();
  },
);

test('if last month’s 5X reward points can’t be loaded, the rewards tab shows an error', async () => {
  // Both responses are successful but empty, so this covers an answer without usable data rather
  // than a refused request.
  mockNextResponse({ key: 'categoryWiseRewards', status: 200, body: {}, times: 2 });
  await openDashboard('zarina');
  fireEvent.press(await screen.findByRole('tab', { name: 'Last Month' }));
  expect(screen.getByText('We couldn’t load your points for last month')).toBeVisible();
  expect(screen.queryByText(/missed/)).toBeNull();
});

test('if the backend refuses last month’s 5X reward points, the rewards tab still shows the points of this month', async () => {
  // Uses up the first response, so that the error below hits the second request, the one for last
  // month.
  mockNextResponse({ key: 'categoryWiseRewards' });
  mockNextResponse({ key: 'categoryWiseRewards', status: 500 });
  await openDashboard('zarina');
  fireEvent.press(await screen.findByRole('tab', { name: 'Last Month' }));
  expect(screen.getByText('We couldn’t load your points for last month')).toBeVisible();
  // The general error must stay away, because the points of this month did arrive.
  expect(screen.queryByText('We couldn’t load your points.')).toBeNull();

  // The queued error has been used up, so opening the tab again loads last month's points.
  renderScreen(NewRewards, undefined, others);
  fireEvent.press(await screen.findByRole('tab', { name: 'Last Month' }));
  await screen.findByText('Oops, missed earning 5x bonus last month');
});

test('if a new month begins while the rewards tab is open, a pull to refresh shows the new month', async () => {
  // A negative argument goes forwards, so `monthBack(-1)` is the month after the current one.
  const [thisMonth, nextMonth] = [monthBack(0), monthBack(-1)];
  await openDashboard('winston');
  await screen.findByText(thisMonth.title);
  // An early start of the card makes sure that the month that has just ended is still in the list.
  Object.assign(GLOBAL_DATA, { startYY: '20', startMM: '01' });
  setServerTime(`${nextMonth.fromDate}T12:00:00Z`, Date.now());
  // Calls the handler directly instead of imitating the gesture. `act` applies the state changes,
  // so the new title can be checked without waiting.
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(screen.getByText(nextMonth.title)).toBeVisible();
  // Checks the latest request, because the month from before the refresh was requested too.
  await waitFor(() =>
    expect(requests('rewardPointsSummary').at(-1)?.query.month).toBe(String(nextMonth.month)),
  );

  // The month that has just ended is loaded again, too.
  fireEvent.press(screen.getByRole('button', { name: /Choose another month/ }));
  fireEvent.press(await screen.findByRole('radio', { name: thisMonth.title }));
  // This month was already loaded before the refresh, so a new request for it shows that the
  // refresh invalidated it.
  await waitFor(() =>
    expect(requests('rewardPointsSummary').at(-1)?.query.month).toBe(String(thisMonth.month)),
  );
});

test('after the customer has opened the membership pass once, the pass opens without its introduction', async () => {
  await openDashboard('winston');
  const open = async () => fireEvent.press(await screen.findByText('See your membership pass'));
  await open();
  await screen.findByText('Your ticket to exclusive deals');
  // Replaced only now, because `openDashboard` itself has to store values. The pass must open
  // although saving fails.
  const store = jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('The phone is full'));
  await press('Proceed');
  await screen.findByText('VorEdovDashboard');

  store.mockRestore();
  // The failed save left nothing behind, so the value is stored by hand. "false" counts as seen,
  // because `usePassIntroduction` only checks for null.
  await keyValueStore.set('showVorEdovIntro', 'false');
  await openDashboard('winston');
  await open();
  await screen.findByText('VorEdovDashboard');
  expect(screen.queryByText('Your ticket to exclusive deals')).toBeNull();
});
