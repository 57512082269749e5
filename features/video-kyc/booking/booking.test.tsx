/*
 * Renders the booking pages against the sandbox backend and checks what the applicant sees, which
 * requests are sent and what booking the backend stores in the end. `mockNextResponse` replaces
 * the answer to one coming request, so it must run before the action that sends this request;
 * later requests with the same key get the sandbox's normal answer again. The clock starts at noon
 * on 5 March 2026 in each test, and the booked times and countdowns below are counted from there.
 * Toasts are recorded instead of shown.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SETTING_UNKNOWN } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import {
  mockNextResponse,
  personNamed,
  phone,
  requests,
  setPhoneClock,
  signInAs,
  travelTo,
} from '../../../sandbox/testing';
import { bookedCallOf, remindOfCall } from '../../../shared/kyc-hub/bookedCall';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AppointmentBooked from './AppointmentBooked';
import CallSchedule from './CallSchedule';
import { formatTimeList } from './formatTimeList';

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
/**
 * Routes that the pages under test may open. The tests recognise such a page by its route name,
 * which appears as text.
 */
const others = ['KycLandingPage', 'AppointmentMissed', 'ErrorScreen', 'StartVideoKyc'];
/**
 * Waits for the button first, because many buttons only appear after a response has arrived.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const choose = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));
/**
 * Reads the booking from the sandbox's own data and not from the page, so a test fails if the page
 * reports a success that the backend doesn't have.
 */
const bookingOf = (name: string) => personNamed(name).application.kyc?.booking;
const told = (text: string) => waitFor(() => expect(show).toHaveBeenCalledWith(text, 'long'));

// The spy lives as long as the file, so its calls are cleared before each test; otherwise the
// exact list of toasts further down would contain those of earlier tests. The three functions in
// `doNotFake` stay real so that promises can still settle while the timers stand still.
beforeEach(() => {
  show.mockClear();
  jest.useFakeTimers({
    now: new Date(2026, 2, 5, 12),
    doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
  });
});
afterEach(() => jest.useRealTimers());

// Covers each reason to drop a slot: "12:00-12:15" has 0 places, "soon" is not a time, and
// "14:00-14:15" has no `slotId`. The count may be a string such as "2", and a third part after the
// second hyphen is ignored. The period belongs to the end time, so 11:45 to 12:00 is PM, and 13:00
// is written as 01:00.
test('the applicant can only book free time slots for the KYC video call', () => {
  const free = (slotId: string, numberOfSlots: unknown = 1) => ({ slotId, numberOfSlots });
  const availableSlots = {
    '11:45-12:00': free('a'),
    '12:00-12:15': free('b', 0),
    '12:30-13:00-x': free('c', '2'),
    'soon-13:00': free('d'),
    '14:00-14:15': {},
  };
  expect(formatTimeList('2026-03-07', { availableSlots })).toEqual([
    { time: '11:45 - 12:00', period: 'PM', selection: '11:45', slotId: 'a' },
    { time: '12:30 - 01:00', period: 'PM', selection: '12:30', slotId: 'c' },
  ]);
  // An answer without `availableSlots` counts as a day without slots and must not throw.
  expect(formatTimeList('2026-03-07', {})).toEqual([]);
});

describe('booking a KYC video call', () => {
  // With `isReschedule` set, the booking must go to `scheduleVkyc`. The late slots of the first
  // day must not replace those of 8 March, which `chooseDate` ensures by comparing its date with
  // the day that was asked for last.
  test('a KYC video call is booked for the chosen day and time', async () => {
    await signInAs('tabassum');
    VKYC_CONFIG.data.isReschedule = true;
    const { navigation } = renderScreen(CallSchedule, undefined, others);
    // The slots of the first day arrive after the slots of the next day.
    mockNextResponse({ key: 'availableSlots', delayMs: 50 });
    await choose('08 Mar 2026');
    await choose('11:30 - 11:45 AM');
    await press('Continue');
    await screen.findByText('08 Mar 26');
    // A 409 alone doesn't prove that the slot is taken. The page loads the slots again, still
    // finds 11:30 among them, and therefore shows the general error and keeps the selection. That
    // is why the next "Continue" and "Confirm" can book the same time.
    mockNextResponse({ key: 'scheduleVkyc', status: 409 });
    await press('Confirm');
    await told('Something went wrong! Please try again later.');
    await press('Continue');
    await press('Confirm');
    await waitFor(() =>
      expect(bookingOf('tabassum')).toEqual({ appointmentDate: '2026-03-08', appointmentTime: '11:30' }),
    );
    expect(requests('bookVkyc')).toHaveLength(0);
    expect(navigation.currentRouteName).not.toBe('KycLandingPage');
  });

  // Guards the separate `booking` state of `useCallSchedule`. While the request runs, the hook
  // returns the slot being booked instead of the one selected last.
  test('if the applicant selects a different time after pressing "Confirm", the KYC video call is still booked for the confirmed time', async () => {
    await signInAs('kedar');
    renderScreen(CallSchedule, undefined, others);
    await choose('11:30 - 11:45 AM');
    await press('Continue');
    mockNextResponse({ key: 'bookVkyc', delayMs: 50 });
    fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
    // `hidden: true` is needed because the confirmation covers the list, and the query would
    // otherwise skip elements that are hidden from accessibility.
    fireEvent.press(screen.getByRole('radio', { name: '09:00 - 09:15 AM', hidden: true }));
    screen.getByText('11:30 - 11:45 AM');
    await waitFor(() => expect(bookingOf('kedar')?.appointmentTime).toBe('11:30'));
  });

  // Here the reloaded list no longer contains 11:30, so the 409 is explained as a lost slot, in
  // contrast to the 409 in the first booking test.
  test('if another applicant has just booked the time slot for a KYC video call, the page shows a message and the remaining slots', async () => {
    await signInAs('kedar');
    renderScreen(CallSchedule, undefined, others);
    await choose('11:30 - 11:45 AM');
    await press('Continue');
    mockNextResponse({ key: 'bookVkyc', status: 409 });
    // The slots of the day are already on the page at this point, so this answer goes to the
    // reload after the refusal.
    mockNextResponse({
      key: 'availableSlots',
      status: 200,
      body: { availableSlots: { '09:45-10:00': { slotId: 's-9-45', numberOfSlots: 1 } } },
    });
    await press('Confirm');
    await told('Someone else has just booked this time. Please choose another time.');
    await waitFor(() => expect(screen.queryByText('Confirm your appointment')).toBeNull());
    expect(screen.queryByRole('radio', { name: '11:30 - 11:45 AM' })).toBeNull();
    // The first remaining slot is selected automatically, so the applicant can press "Continue"
    // without choosing again.
    screen.getByRole('radio', { name: '09:45 - 10:00 AM', checked: true });
    await press('Continue');
    await press('Confirm');
    await waitFor(() => expect(bookingOf('kedar')?.appointmentTime).toBe('09:45'));
  });

  // Each row holds the expected toasts, the time that the backend has stored at the end, and the
  // mocked answer. An empty list means that the applicant gets no toast at all, because the
  // booking is confirmed without one.
  test.each<[string[], string | undefined, object]>([
    [[], '11:30', { isLost: true }],
    [[], '11:30', { isRepeated: true, isLost: false }],
    [[SETTING_UNKNOWN, 'Your video call is booked'], '11:30', { bookedAfterMs: 100 }],
    [[SETTING_UNKNOWN, 'We couldn’t book your video call. Please try again.'], undefined, { status: 0 }],
  ])(
    'if booking a KYC video call gets no response, the app checks whether the call is booked and shows the toasts %j',
    async (texts, time, answer) => {
      await signInAs('kedar');
      renderScreen(CallSchedule, undefined, others);
      await choose('11:30 - 11:45 AM');
      await press('Continue');
      mockNextResponse({ key: 'bookVkyc', ...answer });
      await press('Confirm');
      await waitFor(() => expect(screen.queryByText('Confirm your appointment')).toBeNull());
      // Gives the check for the booking time to finish, so that a late toast is counted too. The
      // next line compares the whole list, and therefore an extra toast or a different order
      // fails.
      await act(() => jest.advanceTimersByTimeAsync(2000));
      expect(show.mock.calls.map(([text]) => text)).toEqual(texts);
      expect(bookingOf('kedar')?.appointmentTime).toBe(time);
    },
  );

  // An empty day and a failed request must look different: the first gives an empty list, the
  // second the state "unknown" with a "Try again" button. Only one answer is mocked as 500, so the
  // second attempt succeeds.
  test('a KYC video call can’t be booked on a day without time slots', async () => {
    await signInAs('tabassum');
    renderScreen(CallSchedule, undefined, others);
    await choose('09 Mar 2026');
    await screen.findByText('No slots available');
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    mockNextResponse({ key: 'availableSlots', status: 500 });
    await choose('08 Mar 2026');
    await told('Something went wrong! Please try again later.');
    expect(screen.queryByText('No slots available')).toBeNull();
    await press('Try again');
    await screen.findByRole('radio', { name: '09:00 - 09:15 AM' });
  });

  // Without a usable day there is nothing to choose, so the page leaves in all four cases, whether
  // the list is empty, holds no valid date or can't be loaded.
  test.each([
    [200, { availableDates: [] }],
    [200, { availableDates: ['soon', 7] }],
    [500, {}],
    [0, {}],
  ])(
    'if the backend returns no available days for a KYC video call (status %i, body %j), the KYC page opens',
    async (status, body) => {
      await signInAs('tabassum');
      // Must come before `renderScreen`, because the page requests the days as soon as it is
      // mounted.
      mockNextResponse({ key: 'availableDates', status, body });
      renderScreen(CallSchedule, undefined, others);
      await screen.findByText('KycLandingPage');
    },
  );
});

describe('booked KYC video call', () => {
  // Sets the appointment for the next status request only. A test in which the page asks again
  // needs another call. `slotTime` is the length of the call in minutes.
  const isAt = (appointmentTime: string, slotTime: unknown = 30) =>
    mockNextResponse({
      key: 'vkycAppointmentStatus',
      status: 200,
      body: { appointment: { appointmentDate: '2026-03-05', appointmentTime, slotTime } },
    });

  // The calls last 30 minutes. The one at 11:45 runs until 12:15 and can still be started at noon,
  // while the one at 11:00 ended at 11:30 and counts as missed.
  test.each([
    ['15:00', 'Add to calendar'],
    ['12:30', 'Time remaining for your appointment'],
    ['11:45', 'Start Video Call'],
    ['11:00', 'AppointmentMissed'],
  ])('at noon, the page of a KYC video call that is booked for %s shows "%s"', async (time, text) => {
    await signInAs('kedar');
    isAt(time);
    renderScreen(AppointmentBooked, undefined, others);
    await screen.findByText(text);
  });

  test('a button to start the KYC video call appears at the booked time', async () => {
    await signInAs('kedar');
    isAt('12:10');
    renderScreen(AppointmentBooked, undefined, others);
    await screen.findByText(/^10:\d\d$/);
    isAt('12:10');
    // The call is 600 seconds away, so 611 seconds lead just past its start.
    await act(() => jest.advanceTimersByTimeAsync(611_000));
    await screen.findByRole('button', { name: 'Start Video Call' });
  });

  test('a booked KYC video call can be started on time even if the status of the appointment can’t be loaded', async () => {
    await signInAs('kedar');
    isAt('12:10');
    renderScreen(AppointmentBooked, undefined, others);
    await screen.findByText(/^10:\d\d$/);
    // The repeated status request fails this time, and the page has to rely on the appointment it
    // already knows.
    mockNextResponse({ key: 'vkycAppointmentStatus', status: 0 });
    await act(() => jest.advanceTimersByTimeAsync(611_000));
    await screen.findByRole('button', { name: 'Start Video Call' });
  });

  test('a KYC video call that the bank has cancelled disappears from the page, even if a later request fails', async () => {
    await signInAs('kedar');
    isAt('12:10');
    const { navigation } = renderScreen(AppointmentBooked, undefined, others);
    await screen.findByText(/^10:\d\d$/);
    // Covers the page with another one and uncovers it again, which makes it request the status
    // anew.
    const comeBack = () => {
      act(() => navigation.push('KycLandingPage'));
      act(() => navigation.goBack());
    };
    mockNextResponse({ key: 'vkycAppointmentStatus', status: 200, body: { appointment: null } });
    comeBack();
    await screen.findByRole('button', { name: 'Try again' });
    mockNextResponse({ key: 'vkycAppointmentStatus', status: 0 });
    comeBack();
    // One request comes from opening the page and two from coming back. The extra second
    // afterwards lets the page handle the failure, so the last check would notice if the cancelled
    // call reappeared.
    await waitFor(() => expect(requests('vkycAppointmentStatus')).toHaveLength(3));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    screen.getByRole('button', { name: 'Try again' });
  });

  // The countdown must still start at about 10 minutes, and the page must show Indian time, with
  // the end 30 minutes after 12:10.
  test('a booked KYC video call starts on time, even if the phone’s clock and time zone are wrong', async () => {
    await signInAs('kedar');
    travelTo('Asia/Dubai');
    setPhoneClock(20 * 60);
    isAt('12:10');
    renderScreen(AppointmentBooked, undefined, others);
    await screen.findByText(/^10:\d\d$/);
    screen.getByText('12:10 - 12:40 PM on 05 Mar 2026');
    // The phone schedules the notification by its own clock.
    const later = { appointmentDate: '2026-03-05', appointmentTime: '15:00', slotTime: 30 };
    await remindOfCall(bookedCallOf(later), 'AppointmentBooked');
    // From noon to 15:00 is 180 minutes. The difference is taken from the phone's own, wrong
    // clock, and rounding absorbs the seconds that have passed during the test.
    expect(Math.round((phone.scheduledNotifications[0].at - Date.now()) / 60_000)).toBe(180);
  });

  test('a booked KYC video call can be added to the phone’s calendar', async () => {
    await signInAs('kedar');
    // Three hours ahead, because the calendar button is what the page shows for a call that is
    // still far away.
    isAt('15:00');
    renderScreen(AppointmentBooked, undefined, others);
    await press('Add to calendar');
    await waitFor(() => expect(phone.calendarEvents).toHaveLength(1));
  });

  test('if the backend can’t find the booked KYC video call, "Try again" opens the start page of video KYC', async () => {
    await signInAs('faiz');
    renderScreen(AppointmentBooked, undefined, others);
    await press('Try again');
    await screen.findByText('StartVideoKyc');
  });
});
