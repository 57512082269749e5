/*
 * Drives the waiting page from the search for an agent to the end of the video call, with fake
 * timers and mocked backend answers. `open` signs in and renders the page, `pass` moves the time
 * forward, and `agents` sets the result of the next search. The web view is replaced by a stub
 * that keeps its props, through which `end` plays the navigation that finishes a call. The tests
 * then check which page or dialog appears and how many agents were requested.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { renderScreen } from '../../../ui/testing/renderScreen';
import CallWaiting from './CallWaiting';

type Props = import('react-native-webview').WebViewProps;
/**
 * The name has to start with "mock": Jest moves `jest.mock` above the imports and only lets its
 * factory use outer variables with this prefix.
 */
let mockView: Props | undefined;
jest.mock('react-native-webview', () => ({
  WebView: (props: Props) => {
    mockView = props;
    return null;
  },
}));
const show = jest.spyOn(toast, 'show').mockImplementation(() => {});

const pages = ['StartVideoKyc', 'CallSchedule', 'EmptyScreen', 'ErrorScreen'];
/**
 * Runs inside `act`, so React has applied the state changes caused by the timers before the next
 * check.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const agents = (status: number, body: unknown = {}) =>
  mockNextResponse({ key: 'agentAvailable', status, body });

beforeEach(() => {
  // Drops the props of the previous test's web view, so that `end` can't call a handler of a page
  // that is gone.
  mockView = undefined;
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

async function open(person = 'tabassum') {
  await signInAs(person);
  // Must be set before rendering, because the page reads the status once, on its first render, and
  // redirects if it is null.
  VKYC_CONFIG.data.status = 'initiate';
  return renderScreen(CallWaiting, undefined, pages);
}

// A 412 means that all agents are busy and starts a countdown. A 404, a missing response and a 200
// without an available agent all lead to the dialog with "Retry", and a 500 opens an error page.
test.each([
  [500, {}, 'EmptyScreen'],
  [412, {}, 'Please try after'],
  [404, {}, 'Retry'],
  [200, { agentAvailability: {} }, 'Retry'],
  [0, {}, 'Retry'],
])(
  'if the request for a video call agent returns %i with %j, the page shows %s',
  async (status, body, text) => {
    agents(status, body);
    await open();
    // The search doesn't start at once, so the tests let a few seconds pass before they expect its
    // result.
    await pass(3);
    await screen.findByText(new RegExp(text));
  },
);

test('if all agents are busy, the applicant can retry the video call after two minutes', async () => {
  agents(412);
  await open();
  await pass(3);
  await screen.findByText(/02:00/);
  expect(screen.getByRole('button', { name: 'Retry' })).toBeDisabled();
  await pass(120);
  screen.getByText('Please retry');
  // The first "Retry" belongs to the countdown dialog, the later ones to the dialog for a missing
  // agent. With the search on opening, three retries make the four requests counted at the end.
  for (let tries = 0; tries < 3; tries++) {
    agents(404);
    await press('Retry');
    await pass(1);
    // "Cancel" is also visible beside "Retry".
    expect(screen.getAllByRole('button', { name: 'Cancel' })).toHaveLength(1);
  }
  await press('Cancel');
  await screen.findByText('StartVideoKyc');
  expect(requests('agentAvailable')).toHaveLength(4);
});

// The "Schedule for later" button depends on the bank, but "Cancel" must work in both cases, even
// while "Retry" is disabled by the countdown.
test.each([
  ['without appointments', 'leena'],
  ['with appointments', 'tabassum'],
])(
  'at a bank %s, the applicant can stop waiting for a video call while all agents are busy',
  async (_, person) => {
    agents(412);
    await open(person);
    await pass(3);
    await press('Cancel');
    await screen.findByText('StartVideoKyc');
  },
);

// Leaves after one second, before the search has begun. Neither the time on the other page nor the
// return may start it.
test('a video call doesn’t start after the applicant has left the page', async () => {
  const { navigation } = await open();
  await pass(1);
  act(() => navigation.push('CallSchedule'));
  await pass(10);
  expect(requests('agentAvailable')).toHaveLength(0);
  act(() => navigation.pop());
  await screen.findByText('StartVideoKyc');
  await pass(10);
  expect(requests('agentAvailable')).toHaveLength(0);
});

// Only a known "APPROVED" prevents the search. The late answer takes 10 seconds, but the agent is
// requested within 6, so the page doesn't wait for the status indefinitely.
test.each([
  [0, 'is "APPROVED"', { status: 200, body: { status: 'APPROVED' } }],
  [1, 'can’t be loaded', { status: 503 }],
  [1, 'is late', { status: 200, body: { status: 'APPROVED' }, delayMs: 10_000 }],
])('the app requests %i agents if the status of the last KYC video call %s', async (times, _, answer) => {
  mockNextResponse({ key: 'vkycStatus', ...answer });
  await open();
  await pass(6);
  expect(requests('agentAvailable')).toHaveLength(times);
});

/**
 * Reports a new address to the page as the real web view would. The cast allows an event with
 * nothing but `url`, and without a rendered web view the call does nothing.
 */
const end = (place: string) =>
  act(() =>
    mockView?.onNavigationStateChange?.({
      url: `${VKYC_CONFIG.config.DOMAIN_NAME}sbm/vkyc/${place}?_id=7`,
    } as never),
  );

test('a KYC video call doesn’t end when the applicant opens another page', async () => {
  const { navigation } = await open();
  await pass(3);
  act(() => navigation.push('CallSchedule'));
  act(() => navigation.pop());
  await pass(1);
  expect(screen.queryByText('StartVideoKyc')).toBeNull();
  act(() => navigation.push('CallSchedule'));
  // The call ends while another page covers it. The start page is expected only after the
  // applicant has come back.
  end('close');
  await pass(1);
  act(() => navigation.pop());
  await screen.findByText('StartVideoKyc');
});

test('if the KYC video call times out, the applicant can try again', async () => {
  await open();
  await pass(3);
  end('timeout');
  await pass(1);
  await press('Retry');
  await pass(1);
  end('close');
  await screen.findByText('StartVideoKyc');
});

test('if the applicant has blocked the app’s camera access, the video call page shows a button for the phone’s settings', async () => {
  phone.permissions.CAMERA = 'blocked';
  phone.permissionAnswer = 'denied';
  await open();
  await pass(2);
  // Only the answer to a permission request changes here. The test leaves the camera itself
  // "blocked", and the page is expected to offer the settings.
  phone.permissionAnswer = 'granted';
  await press('Grant Permission');
  await screen.findByRole('button', { name: 'Settings' });
});

test('if the device has no camera, the KYC video call doesn’t start and a toast explains why', async () => {
  phone.permissions.CAMERA = 'unavailable';
  await open();
  await pass(2);
  await screen.findByText('StartVideoKyc');
  expect(show).toHaveBeenCalledWith(expect.stringContaining('can’t make a video call'), 'long');
});

// On this iOS version the page first shows instructions. Only the button below them opens the
// link, and one notification is scheduled along with it.
test('an old iPhone opens the video call in the browser', async () => {
  os.name = 'ios';
  phone.release = '14.2.1';
  await open();
  await pass(2);
  await press('Start Video KYC');
  await pass(1);
  expect(phone.openedLinks.at(-1)).toContain('/kyc/call');
  expect(phone.scheduledNotifications).toHaveLength(1);
});

test('the KYC video call doesn’t start if the call’s status or the applicant’s bank is unknown', async () => {
  await signInAs('tabassum');
  renderScreen(CallWaiting, undefined, pages);
  await screen.findByText('StartVideoKyc');
  // The first page must be gone before the second render, since the status is read only on
  // mounting. The second part has a status but no bank, which leads to a different page.
  screen.unmount();
  VKYC_CONFIG.data.status = 'initiate';
  GLOBAL_DATA.bankCode = null;
  renderScreen(CallWaiting, undefined, pages);
  await screen.findByText('ErrorScreen');
  await pass(5);
  expect(requests('agentAvailable')).toHaveLength(0);
});
