/*
 * Tests the way from the countdown of a campaign to the button for joining it. Fake timers move
 * the clock, while the sandbox decides what each refetch of the campaigns returns.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { requests, signInAs } from '../../../sandbox/testing';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { EntryPoints } from './EntryPoints';

const Page = () => <EntryPoints navigation={useNavigation()} />;

// These functions stay real, so that pending promises and requests can finish while the clock is
// faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('when the countdown to a campaign ends, the button to join the campaign appears', async () => {
  const yuvraj = await signInAs('yuvraj');
  const [journey] = yuvraj.rewards.journeys;
  journey.startsIn = 1;
  // Ten seconds before midnight, with the start set to the next day, the countdown begins at 10.
  jest.setSystemTime(new Date().setHours(23, 59, 50, 0));
  await visibleCampaigns.fetch();
  renderScreen(Page, undefined, ['InsuranceEngage']);
  expect(screen.getByText('00 : 00 : 10')).toBeVisible();
  await pass(4000);
  expect(screen.getByText('00 : 00 : 06')).toBeVisible();
  journey.status = 'ACTIVE';
  await pass(6000);
  // Outlasts the three seconds that `Countdown` waits before it calls `onEnd`.
  await pass(4000);
  fireEvent(screen.getByRole('button', { name: 'Swipe to unlock offer' }), 'accessibilityAction');
  expect(screen.getByText('InsuranceEngage')).toBeVisible();
});

test('after the countdown to a campaign, the app checks at most twice whether the campaign has started', async () => {
  const yuvraj = await signInAs('yuvraj');
  yuvraj.rewards.journeys[0].startsIn = -1;
  await visibleCampaigns.fetch();
  renderScreen(Page);
  expect(screen.getByText('00 : 00 : 00')).toBeVisible();
  for (let turn = 0; turn < 10; turn++) await pass(4000);
  // One request comes from the `fetch` above and two from `MAX_REFETCHES`, although 40 seconds
  // leave time for more.
  expect(requests('getVisibleCampaign')).toHaveLength(3);
});
