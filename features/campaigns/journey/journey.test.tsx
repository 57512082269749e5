/*
 * Tests the journey page as a customer uses it: sign in, render `InsuranceDashboard`, press
 * buttons and check the screen, and in some tests also the sent requests or stored keys. A mocked
 * response must be set up before the step that triggers its request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { keyValueStore } from '../../../platform/keyValueStore';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import InsuranceDashboard from './InsuranceDashboard';

const journey = { campuid: 'jr-1', type: 'JOURNEY' };
/**
 * Waits until the button exists, so a press can directly follow a step that is still loading.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test.each([
  ['confirmed', {}],
  ['stored without a response', { isLost: true }],
])(
  'if a new participant’s answer to a campaign’s question is %s, the campaign’s tasks are shown',
  async (_, answer) => {
    await signInAs('zarina');
    // Must come before rendering, because the page sends the opt-in request as soon as it mounts.
    mockNextResponse({ key: 'getCampaignResult', ...answer });
    renderScreen(InsuranceDashboard, { ...journey, toOptin: true });
    await screen.findByText('What should we insure first?');
    // The delay keeps the first answer's request running while the second option is pressed.
    mockNextResponse({ key: 'getCampaignResult', delayMs: 20, ...answer });
    await press('My travels');
    await press('My phone');
    await screen.findByText('1/3');
    screen.getByText('Tasks');
    // Compares only the last part of each path. Joining must come before the question is fetched,
    // and 'select' must appear once although two options were pressed.
    expect(requests('getCampaignResult').map(({ path }) => path.split('/').pop())).toEqual([
      'opt-in',
      'choices',
      'select',
    ]);
    await press('FAQs');
    expect(screen.getByText('Can I cancel it?')).toBeVisible();
    await press('Terms and Conditions');
    expect(screen.queryByText('Can I cancel it?')).toBeNull();
  },
);

test('if saving the customer’s answer to a campaign’s question fails, the customer can answer the question again', async () => {
  const zarina = await signInAs('zarina');
  renderScreen(InsuranceDashboard, journey);
  await screen.findByText('What should we insure first?');
  mockNextResponse({ key: 'getCampaignResult', status: 400 });
  await press('My travels');
  await press('Retry');
  await screen.findByText('What should we insure first?');
  // Moves the journey forward in the sandbox while the page still shows the question. The next
  // press must then lead to the tasks.
  zarina.rewards.journeys[0].step = 1;
  await press('My travels');
  await screen.findByText('1/3');
});

test('a campaign counts as visited only if it could be loaded', async () => {
  // Reads the keys in a fixed order, and the expectations below compare the values by position.
  const marks = () => Promise.all(['jr-1', 'isDashboardVisited', 'other'].map(keyValueStore.get));
  await signInAs('zarina');
  renderScreen(InsuranceDashboard, { campuid: 'other', type: 'JOURNEY' });
  await screen.findByRole('button', { name: 'Retry' });
  expect(await marks()).toEqual([null, null, null]);
  renderScreen(InsuranceDashboard, journey);
  await screen.findByText('What should we insure first?');
  // The id is stored under itself. 'other' stays null, because a visit is stored only after a step
  // has loaded.
  expect(await marks()).toEqual(['jr-1', 'oneTime', null]);
});

test('if a campaign takes longer than 7 seconds to load, its page shows a retry button', async () => {
  await signInAs('zarina');
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  mockNextResponse({ key: 'getVisibleCampaign', delayMs: 9000 });
  renderScreen(InsuranceDashboard, journey);
  // The timeout is 7000 ms, so 6900 is just before it and another 200 just after it. The last 3000
  // lead to 10100, past the response's delay of 9000, so the late response replaces the error.
  await act(() => jest.advanceTimersByTimeAsync(6900));
  expect(screen.getByLabelText('Loading')).toBeVisible();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.getByRole('button', { name: 'Retry' })).toBeVisible();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByText('What should we insure first?')).toBeVisible();
  jest.useRealTimers();
});

test.each([
  ['of another type', { ...journey, type: 'LEAGUE' }],
  ['without parameters', undefined],
  ['without an id', { type: 'JOURNEY' }],
])(
  'an invalid link to a journey campaign (%s) shows an error with a button to the list of all campaigns',
  async (_, params) => {
    await signInAs('zarina');
    renderScreen(InsuranceDashboard, params, ['Offers']);
    await screen.findByText('We couldn’t find this offer');
    await press('Quorvel Exclusives');
    await screen.findByText('Offers');
    // Invalid parameters must be caught before the campaign is requested.
    expect(requests('getVisibleCampaign')).toEqual([]);
  },
);
