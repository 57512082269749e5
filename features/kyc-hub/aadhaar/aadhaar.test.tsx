/*
 * Renders the Aadhaar pages against a simulated backend and checks where each response status
 * leads: to another page, a dialog or a toast. A test queues a response with `mockNextResponse`,
 * presses a button, waits with `seen` and often compares the body that was sent. Pages share data
 * through the cells of `AADHAR_EKYC_DATA` and `AADHAR_OKYC_DATA`, so tests that start on the OTP
 * page may have to fill those cells first. The response must be queued before the press that
 * triggers the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { AADHAR_OKYC_DATA } from './offline/AADHAR_OKYC_DATA';
import AadharNumber from './offline/AadharNumber';
import VerifyAadharOtp from './offline/VerifyAadharOtp';
import { AADHAR_EKYC_DATA } from './otp/AADHAR_EKYC_DATA';
import AadharEkycNumber from './otp/AadharEkycNumber';
import VerifyEkycOtp from './otp/VerifyEkycOtp';

const NUMBER = '234567890123';
/**
 * Names of the pages that the tests can land on. Tests recognise an opened page by finding its
 * name as text on the screen, so a new navigation target has to be added here too.
 */
const pages = [
  ...['AadharNumber', 'VerifyAadharOtp', 'AadharOtpComplete', 'AadharEkycNumber', 'VerifyEkycOtp'],
  ...['AadharEkycOtpComplete', 'AadharKycPending', 'StartPkyc'],
];
/**
 * Texts of all toasts in the current test. The spy in `beforeEach` pushes into whichever array
 * this variable holds, so replacing the array there starts each test with none.
 */
let said: string[] = [];
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Sends a layout event with a width of 300 before typing, because no real layout happens in a test
 * and the cells would otherwise not learn their width.
 */
const typeCode = (code: string) => {
  const layout = { nativeEvent: { layout: { width: 300 } } };
  fireEvent(screen.getByTestId('codeCells'), 'layout', layout);
  type('OTP', code);
};
/** Waits until the text appears in a toast, on this page or on the next page. */
const seen = (text: string) =>
  waitFor(() => {
    // A recorded toast is enough. Otherwise the text must be on the screen, and `getAllByText`
    // throws while it isn't, which makes `waitFor` try again. Several matches are fine.
    if (!said.includes(text)) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  });

beforeEach(async () => {
  await signInAs('indu');
  said = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void said.push(text));
});
afterEach(() => {
  // Two tests install fake timers. Restoring the real ones here also works after a failed test, so
  // later tests don't hang on a clock that nobody advances.
  jest.useRealTimers();
  // No error report may contain the Aadhaar number or the OTP.
  expect(JSON.stringify(phone.reports)).not.toMatch(/234567890123|654321/);
});

const consent = 'I provide consent for collection of my information.';
/**
 * Rows that both tables for the verification without captcha share. 418 stands for a status
 * without a handler of its own, so it expects the default text of `otherwise` in `askAadhaar`.
 */
const common: [number, string][] = [
  [226, 'AadharEkycOtpComplete'],
  [409, 'AadharKycPending'],
  [500, 'Service Unavailable'],
  [418, 'Please try after some time'],
];

// Rows without a third value get the body with `uidaitxn`, the id that the OTP page later needs.
// The row with `{}` covers a 200 that lacks this id: it must end in an error and not on the OTP
// page.
test.each<[status: number, text: string, body?: object]>([
  [200, 'VerifyEkycOtp'],
  [200, 'Error in service', {}],
  ...common,
  [420, 'Please try after 10 seconds'],
  [422, 'Invalid Aadhaar Number'],
  [428, 'Please provide consent'],
  [503, 'Please try again'],
  [0, 'Error in service'],
])(
  'after the applicant has entered the Aadhaar number, the response status %i leads to "%s"',
  async (status, text, body = { uidaitxn: 'tx-7' }) => {
    renderScreen(AadharEkycNumber, undefined, pages);
    type('Enter Your Aadhaar Number', '2345 6789 012');
    fireEvent.press(screen.getByRole('checkbox', { name: consent }));
    // Only 11 digits are entered at this point, so this press must not send anything. The check at
    // the end proves it, because it expects exactly one request.
    press('Get OTP');
    type('Enter Your Aadhaar Number', '2345 6789 0123');
    mockNextResponse({ key: 'aadharEkycOtp', status, body });
    press('Get OTP');
    await seen(text);
    // Compares the whole list of requests, so an extra one fails the test. The number must arrive
    // as 12 digits, without the spaces that were typed.
    expect(requests('aadharEkycOtp').map(({ body }) => body)).toEqual([{ aadhaar: NUMBER, consent: true }]);
  },
);

test.each<[number, string]>([
  [200, 'AadharEkycOtpComplete'],
  ...common,
  [420, 'OTP Limit Reached'],
  [424, 'Wrong OTP. Please enter the OTP from the latest SMS.'],
  [503, 'Aadhaar Service Unavailable'],
  [0, 'Error in service'],
])(
  'after the applicant has sent the Aadhaar OTP, the response %i opens the page or shows the message "%s"',
  async (status, text) => {
    // Fills the cells that an earlier page would have filled, because this test starts directly on
    // the OTP page. The request body below must contain both values.
    AADHAR_EKYC_DATA.uid[0] = NUMBER;
    AADHAR_EKYC_DATA.requestId[0] = 'tx-7';
    renderScreen(VerifyEkycOtp, undefined, pages);
    typeCode('654321');
    mockNextResponse({ key: 'aadharEkycAuth', status });
    press('Verify');
    await seen(text);
    expect(requests('aadharEkycAuth')[0].body).toEqual({ uid: NUMBER, requestId: 'tx-7', otp: '654321' });
  },
);

test('the countdown for a new Aadhaar OTP continues while the applicant uses other apps', async () => {
  // Leaves `setImmediate`, `nextTick` and `queueMicrotask` real, so promises and rendering can
  // still make progress while the test controls the clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  AADHAR_EKYC_DATA.uid[0] = NUMBER;
  AADHAR_EKYC_DATA.consent[0] = true;
  renderScreen(VerifyEkycOtp, undefined, pages);
  const resend = () => screen.getByRole('button', { name: 'Resend OTP' });
  await act(() => jest.advanceTimersByTimeAsync(8000));
  // Timers don't run while the app is in the background.
  jest.setSystemTime(Date.now() + 30_000);
  // Lets the timers tick once more after the jump of the clock. By now the clock has moved 8 + 30
  // + 1 = 39 seconds, but timers ran for only 9. A countdown that counts ticks would still be far
  // from its end, and the press below would do nothing.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(resend());
  await act(() => jest.advanceTimersByTimeAsync(10));
  // The new request must have stored the id from its response, and the button must be disabled
  // again.
  expect(AADHAR_EKYC_DATA.requestId[0]).toBe('tx-1');
  expect(resend()).toBeDisabled();
});

test('if the applicant opens another page while their Aadhaar OTP is being checked, the KYC continues when they return', async () => {
  AADHAR_EKYC_DATA.uid[0] = NUMBER;
  const { navigation } = renderScreen(VerifyEkycOtp, undefined, pages);
  typeCode('654321');
  mockNextResponse({ key: 'aadharEkycAuth', status: 200, delayMs: 20 });
  press('Verify');
  // Leaves the page before the response arrives after 20 ms. The wait of 100 ms then gives the
  // response time to come in while `StartPkyc` is on top.
  act(() => navigation.push('StartPkyc'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  // The late response must not pull the applicant away from the page they opened. Only after `pop`
  // may the completion page appear, which is what `whenFocused` in `leadTo` provides.
  screen.getByText('StartPkyc');
  act(() => navigation.pop());
  screen.getByText('AadharEkycOtpComplete');
});

test('pressing "Verify" checks the entered Aadhaar OTP even if the app is still requesting a new OTP', async () => {
  AADHAR_EKYC_DATA.uid[0] = NUMBER;
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const { navigation } = renderScreen(VerifyEkycOtp, undefined, pages);
  // Moves the clock by 60 seconds so that "Resend OTP" can be pressed.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  typeCode('654321');
  mockNextResponse({ key: 'aadharEkycAuth', status: 200, delayMs: 20 });
  // Takes 40 ms, longer than the 20 ms of the check, so the check is answered while the new OTP is
  // still being requested. Both responses arrive while another page is open, and neither may be
  // lost: the id becomes "tx-8" and the completion page opens on return.
  mockNextResponse({ key: 'aadharEkycOtp', status: 200, body: { uidaitxn: 'tx-8' }, delayMs: 40 });
  press('Resend OTP');
  press('Verify');
  act(() => navigation.push('StartPkyc'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(AADHAR_EKYC_DATA.requestId[0]).toBe('tx-8');
  act(() => navigation.pop());
  screen.getByText('AadharEkycOtpComplete');
});

describe('Aadhaar verification with captcha', () => {
  const fillNumber = async () => {
    const page = renderScreen(AadharNumber, undefined, pages);
    type('Enter Your Aadhaar Number', NUMBER);
    fireEvent.press(screen.getByRole('checkbox', { name: consent }));
    // The captcha loads asynchronously. "Get OTP" stays disabled until the picture is there, so
    // every test has to wait for it before pressing.
    await screen.findByLabelText('Captcha');
    type('Enter the captcha', '4953');
    return page;
  };

  test.each([
    [200, 'VerifyAadharOtp'],
    [226, 'AadharOtpComplete'],
    [422, 'Invalid Aadhaar Number'],
    [428, 'Please provide consent'],
    [503, 'Please try again'],
    [0, 'Error in Service'],
  ])(
    'if the backend responds with status %i to the Aadhaar number and the captcha, the app shows "%s"',
    async (status, text) => {
      AADHAR_OKYC_DATA.consent[0] = true;
      await fillNumber();
      mockNextResponse({ key: 'enterAadhar', status });
      press('Get OTP');
      await seen(text);
      expect(requests('enterAadhar')[0].body).toEqual({
        customerNo: GLOBAL_DATA.cardHolderToken,
        uuid: 'uu-1',
        aadhaar: NUMBER,
        requestID: 'rq-1',
        captcha: '4953',
        consent: true,
      });
    },
  );

  test('after a second wrong captcha in the Aadhaar verification, the applicant can continue with a new captcha', async () => {
    // With this as the only mode, no visit is on offer, so the dialog shows the "Got It" variant
    // that the steps below expect.
    GLOBAL_DATA.kycModes = ['ADHAAR_XML'];
    await fillNumber();
    const enter = async (characters: string, text: string) => {
      type('Enter the captcha', characters);
      press('Get OTP');
      await seen(text);
    };
    // The first wrong captcha gives a message at the field and the second one the dialog, because
    // `rejectCaptcha` counts the failures and treats even counts differently.
    await enter('1111', 'The captcha doesn’t match. Please try again.');
    await enter('1111', 'Hey there seems to be some error. Please try again after some time.');
    press('Got It');
    press('Get a new captcha');
    await screen.findByLabelText('Captcha');
    await enter('5090', 'VerifyAadharOtp');
    // Looks at the last request. It must carry the ids of the new captcha, since "uu-1" and "rq-1"
    // belong to the picture that was replaced.
    expect(requests('enterAadhar').at(-1)?.body).toMatchObject({ uuid: 'uu-2', requestID: 'rq-2' });
  });

  test('if the applicant goes back to the Aadhaar number, the text of the old captcha is gone and the number stays', async () => {
    const { navigation } = await fillNumber();
    press('Get OTP');
    await seen('VerifyAadharOtp');
    // Returning gives the number page focus again, which loads a new captcha and clears its text.
    // The number survives because the page stayed mounted below the OTP page. The empty captcha
    // field is what disables the button.
    act(() => navigation.goBack());
    await screen.findByLabelText('Captcha');
    expect(screen.getByLabelText('Enter the captcha')).toHaveDisplayValue('');
    expect(screen.getByLabelText('Enter Your Aadhaar Number')).toHaveDisplayValue(NUMBER);
    expect(screen.getByRole('button', { name: 'Get OTP' })).toBeDisabled();
  });

  test.each([
    [200, 'AadharOtpComplete'],
    [420, 'OTP Limit Reached'],
    [424, 'Wrong OTP. Please enter the OTP from the latest SMS.'],
    [428, 'You can’t use this share code. Please choose another share code.'],
    [503, 'Aadhaar Service Unavailable'],
  ])(
    'if submitting the OTP of the Aadhaar verification with captcha returns status %i, the app shows "%s"',
    async (status, text) => {
      renderScreen(VerifyAadharOtp, undefined, pages);
      typeCode('654321');
      // This verification needs a share code besides the OTP, and status 428 refers to that code
      // here, not to the consent.
      type('Share code', '2580');
      mockNextResponse({ key: 'enterAadharOtp', status });
      press('Verify');
      await seen(text);
    },
  );
});
