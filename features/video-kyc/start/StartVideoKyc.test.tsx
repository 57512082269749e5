/*
 * Drives the start page of video KYC and its neighbouring pages with mocked HTTP responses, and
 * checks where the applicant ends up. The tests sign in, queue responses, render one page and wait
 * for the text of the next, so a destination in `pages` is recognised by its name on the screen. A
 * response has to be queued before the render, focus change or return to the app that triggers its
 * request. The clock is faked and starts at noon, because the opening hours decide some of the
 * routes.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { renderScreen } from '../../../ui/testing/renderScreen';
import CifFailedScreen from '../ends/CifFailedScreen';
import KycSoftRejected from '../ends/KycSoftRejected';
import AppointmentMissed from './AppointmentMissed';
import CallDropped from './CallDropped';
import OutsideWorkingHours from './OutsideWorkingHours';
import StartVideoKyc from './StartVideoKyc';

const pages = [
  ...['AppointmentBooked', 'AppointmentMissed', 'CallDropped', 'CallInProgress', 'KycFailed', 'ErrorScreen'],
  ...['CifFailedScreen', 'StartAadharWebEkyc', 'kycSoftRejected', 'OutsideWorkingHours', 'CallWaiting'],
  ...['CallSchedule', 'StartPkyc', 'StartVideoKyc'],
];
/**
 * `fields` is spread last, so a test can override the default hours. These run from 09:00 to 18:00
 * and include the noon set before each test, so INITIATE_VKYC stays on the start page unless a
 * test changes the hour or the holiday.
 */
const callIs = (status: string, fields: object = {}) =>
  mockNextResponse({
    key: 'vkycStatus',
    status: 200,
    body: { status, startTime: '09:00', endTime: '18:00', ...fields },
  });
/**
 * `hour` is local time. The three functions in `doNotFake` stay real so that code waiting for them
 * still proceeds while Date and setTimeout are under the test's control.
 */
const at = (hour: number) =>
  jest.useFakeTimers({
    now: new Date(2026, 2, 5, hour),
    doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
  });
/**
 * Plays a full trip out of the app and back, which is what useOnForeground reacts to. Callers wrap
 * it in `act` because the return can update state.
 */
async function comeBack(): Promise<void> {
  await phone.send('appState', 'background');
  await phone.send('appState', 'active');
}
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

beforeEach(() => at(12));
afterEach(() => jest.useRealTimers());

// The last column is the isReschedule flag that the booking pages read later. The hook only ever
// sets it to true, so the false rows also need it to start out false. NAPPING stands for an
// unknown status, and 'constructor' for a name that plain objects inherit: both must end on the
// error page.
test.each([
  ['APPOINTMENT_BOOKED', 'AppointmentBooked', true],
  ['APPOINTMENT_EXPIRED', 'AppointmentMissed', true],
  ['VKYC_INCOMPLETE', 'CallDropped', true],
  ['VKYC_INCOMPLETE_IN_REAL_TIME', 'CallDropped', false],
  ['IN_CALL', 'CallInProgress', false],
  ['REJECTED', 'KycFailed', false],
  ['AADHAAR_REQUIRED', 'StartAadharWebEkyc', false],
  ['SOFT_REJECTED', 'kycSoftRejected', false],
  ['NAPPING', 'ErrorScreen', false],
  ['constructor', 'ErrorScreen', false],
])(
  'if a KYC video call has the status %s, the page %s opens, and the next booking reschedules the call: %s',
  async (status, route, isReschedule) => {
    await signInAs('tabassum');
    callIs(status);
    renderScreen(StartVideoKyc, undefined, pages);
    await screen.findByText(route);
    expect(VKYC_CONFIG.data.isReschedule).toBe(isReschedule);
  },
);

// In the first row, the 412 of the status request decides the route before the holiday result is
// awaited, so the failed holiday request doesn't matter. The second row shows that a 412 of the
// holiday request has no such meaning.
test.each([
  [412, 500, 'CifFailedScreen'],
  [200, 412, 'ErrorScreen'],
  [500, 200, 'ErrorScreen'],
  [0, 200, 'ErrorScreen'],
])(
  'if the requests for the KYC call’s status and for holidays return HTTP %i and HTTP %i, %s opens',
  async (status, holiday, route) => {
    await signInAs('tabassum');
    // Queued three times so that repeated attempts by fetchWithRetry meet the same failure.
    mockNextResponse({ key: 'vkycStatus', status, body: {}, times: 3 });
    mockNextResponse({ key: 'vkycHolidayStatus', status: holiday, body: {} });
    renderScreen(StartVideoKyc, undefined, pages);
    await screen.findByText(route);
  },
);

// The end of the working hours is exclusive: at exactly 18:00, with an end time of 18:00, the call
// is already refused. A missing holiday value counts as a working day.
test.each([
  [12, false, 'CallWaiting'],
  [12, undefined, 'CallWaiting'],
  [18, false, 'OutsideWorkingHours'],
  [12, true, 'OutsideWorkingHours'],
])(
  'KYC video calls can only be started during working hours (%i o’clock, holiday: %s, opened page: %s)',
  async (hour, holiday, route) => {
    await signInAs('faiz');
    at(hour);
    callIs('INITIATE_VKYC');
    mockNextResponse({ key: 'vkycHolidayStatus', status: 200, body: { holiday } });
    renderScreen(StartVideoKyc, undefined, pages);
    // Only an open time slot needs the two presses. Otherwise, the page moves on by itself as soon
    // as the status has arrived.
    if (route === 'CallWaiting') {
      await press('Start Video Call');
      await press("I'm Ready");
    }
    await screen.findByText(route);
  },
);

test('the app checks a pending KYC approval again when the applicant returns to the app', async () => {
  await signInAs('tabassum');
  callIs('VKYC_DONE_APPROVAL_PENDING');
  renderScreen(StartVideoKyc, undefined, pages);
  await screen.findByText('Your KYC approval is currently under verification.');
  mockNextResponse({ key: 'vkycStatus', status: 0 });
  await act(comeBack);
  await waitFor(() => expect(requests('vkycStatus')).toHaveLength(2));
  // The second request being sent doesn't mean that its failure has been handled. Without this
  // pause, the next check could pass before the page had a chance to react.
  await act(() => jest.advanceTimersByTimeAsync(100));
  screen.getByText('Your KYC approval is currently under verification.');
  callIs('VKYC_INCOMPLETE');
  await act(comeBack);
  await screen.findByText('CallDropped');
});

test('after five connection errors in KYC video calls, the "Retry" button is disabled', async () => {
  await signInAs('tabassum');
  callIs('NETWORK_DEVICE_ERROR');
  const { navigation } = renderScreen(StartVideoKyc, undefined, pages);
  // Each round raises the retry count by one, and leaving and regaining the focus fetches the
  // error status again. The count survives because the start page stays mounted under the pushed
  // page. After five rounds, 5 < 5 is false and the button is disabled.
  for (let failure = 0; failure < 5; failure++) {
    await press('Retry');
    callIs('NETWORK_DEVICE_ERROR');
    act(() => navigation.push('CallSchedule'));
    act(() => navigation.pop());
    await screen.findByText('Network/Device Error!');
  }
  expect(screen.getByRole('button', { name: 'Retry' })).toBeDisabled();
  // The request fails, so the error page stays, but the count has already gone back to zero and
  // Retry works again.
  mockNextResponse({ key: 'vkycStatus', status: 0 });
  await act(comeBack);
  await press('Retry');
  await screen.findByText('Start Video Call');
});

test('the applicant can start video KYC as soon as the bank has created their customer record', async () => {
  await signInAs('tabassum');
  renderScreen(CifFailedScreen, undefined, pages);
  // A repeated 412 means that the customer record is still missing, so the page has to stay.
  mockNextResponse({ key: 'vkycStatus', status: 412, body: {} });
  await act(comeBack);
  await waitFor(() => expect(requests('vkycStatus')).toHaveLength(1));
  screen.getByText('Contact Us');
  callIs('INITIATE_VKYC');
  await act(comeBack);
  await screen.findByText('StartVideoKyc');
});

describe('start of video KYC outside the agents’ working hours', () => {
  const closed = { timeSlot: { startTime: '09:00 AM', endTime: '06:00 PM' }, holidayCond: false };
  test.each([
    ['SBM', true, false],
    ['BOB', false, true],
    ['FED', false, false],
  ])(
    'outside the agents’ working hours, customers of the bank %s can book a video call (%s) or an agent’s visit (%s)',
    async (bankCode, hasCall, hasVisit) => {
      await signInAs('faiz');
      GLOBAL_DATA.bankCode = bankCode;
      // The dates can't be loaded here, so the expected buttons must not depend on them.
      mockNextResponse({ key: 'availableDates', status: 500 });
      renderScreen(OutsideWorkingHours, closed, pages);
      await screen.findByText(/09:00 AM and 06:00 PM/);
      // `queryAllByRole` returns an empty list instead of throwing, which lets one line check both
      // presence and absence.
      expect(screen.queryAllByRole('button', { name: 'Schedule' })).toHaveLength(hasCall ? 1 : 0);
      expect(screen.queryAllByRole('button', { name: /Physical KYC/ })).toHaveLength(hasVisit ? 1 : 0);
    },
  );

  test.each([
    ['OutsideWorkingHours', OutsideWorkingHours],
    ['AppointmentMissed', AppointmentMissed],
    ['CallDropped', CallDropped],
    ['kycSoftRejected', KycSoftRejected],
  ])(
    'if a push notification opens %s but doesn’t contain the agents’ working hours, the start page of video KYC opens',
    async (_, page) => {
      await signInAs('faiz');
      renderScreen(page, { calledFrom: 'PN' }, pages);
      await screen.findByText('StartVideoKyc');
      expect(requests('agentAvailable')).toHaveLength(0);
    },
  );
});
