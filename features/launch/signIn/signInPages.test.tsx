/*
 * Renders the login pages and the mobile number page and uses them like a customer, through button
 * names and visible texts. `open` fills the phone and renders a page together with a list of other
 * pages, whose names appear as text once they are opened. The page for biometrics starts its login
 * without a key press, so its tests set the state of the phone before `open` and a mocked response
 * directly after it. The messages collected in `toasts` and the count of `logIn` requests show
 * what happened in between.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { phoneOf } from '../../../sandbox/phones';
import { fillPhone } from '../../../sandbox/signInApp';
import { mockNextResponse, personNamed, phone, requests } from '../../../sandbox/testing';
import { recogniseOwner } from '../../../shared/launch/signIn/recogniseOwner';
import { renderScreen } from '../../../ui/testing/renderScreen';
import MobileNumber from '../binding/MobileNumber';
import { noteCustomer } from '../binding/noteCustomer';
import AppPinLogin from './AppPinLogin';
import FingerPrintLogin from './FingerPrintLogin';

const key = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(key(name));
const enter = (pin: string) => pin.split('').forEach(press);
/**
 * Waits until the label appears, so it also serves to wait for the end of a login that clears the
 * PIN.
 */
const seesDigits = (count: number) => screen.findByLabelText(`${count} of 4 digits entered`);

async function open(Page: typeof AppPinLogin, name: string, params?: object) {
  // The page must find the customer's data when it is rendered, so the phone is filled first.
  await fillPhone(phoneOf(personNamed(name)));
  const others = ['MobileNumber', 'OpenDashboard', 'AppPinLogin', 'FingerPrintLogin'];
  renderScreen(Page, params, others);
}

let toasts: string[];
// A new list for each test, so that `toEqual` can compare all messages of the test, including
// their order.
beforeEach(() => {
  toasts = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void toasts.push(text));
});

describe('login page for the PIN', () => {
  test('the login page clears a wrong PIN, and the customer can log in with the right PIN', async () => {
    await open(AppPinLogin, 'priya');
    enter('1111');
    // The second PIN may only be entered after the clearing, which would otherwise remove its
    // digits too.
    await seesDigits(0);
    expect(toasts).toEqual(['Wrong Code, Not able to verify']);
    enter('2580');
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
  });

  test('the login page keeps a PIN that the backend couldn’t check, so that the customer can send the PIN again', async () => {
    await open(AppPinLogin, 'priya');
    // The delay keeps the login running long enough for the text "Logging in …" to be found.
    mockNextResponse({ key: 'logIn', status: 500, delayMs: 50 });
    enter('2580');
    await screen.findByText('Logging in …');
    await screen.findByText('Enter your app PIN');
    await seesDigits(4);
    expect(toasts).toEqual(['Service Unavailable']);
    // Sends the four digits that are still there; the test doesn't enter them again.
    press('Try again');
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
  });

  test('the login page sends a complete PIN only once, even if the customer keeps pressing keys', async () => {
    await open(AppPinLogin, 'asha');
    mockNextResponse({ key: 'logIn', status: 401, delayMs: 20 });
    enter('111');
    const last = key('1');
    // One `act` for five presses means that the page isn't rendered again in between. In `usePin`,
    // the first press turns 111 into 1111 and completes the PIN. The other four would fill a
    // second PIN, 1 to 1111, and complete it while the first login is still running.
    act(() => {
      for (const each of [last, last, last, last, last]) each.props.onClick();
    });
    await seesDigits(0);
    expect(requests('logIn')).toHaveLength(1);
  });

  test('after too many wrong app PINs, the customer can verify the mobile number instead', async () => {
    await open(AppPinLogin, 'farhan');
    enter('2580');
    // This text belongs to the outcome `attemptsExceeded`, for which `useSignIn` sets `showModal`.
    await screen.findByText('Too many attempts');
    press('Verify mobile number');
    expect(await screen.findByText('MobileNumber')).toBeTruthy();
  });
});

test('going back from the mobile number page to the login page clears the entered mobile number', async () => {
  renderScreen(MobileNumber, { mayReturnToPin: true }, ['AppPinLogin']);
  // The number is stored after the page was rendered, so only going back can have removed it at
  // the end.
  noteCustomer({}, '9876500099');
  press('Back');
  expect(await screen.findByText('AppPinLogin')).toBeTruthy();
  expect(GLOBAL_DATA.mobileNumber).toBe(UNKNOWN_NUMBER);
});

describe('login page for biometrics', () => {
  beforeEach(() => {
    // Has to be set before `open` copies the customer's data to the phone. The tests below wait
    // for `OpenDashboard`, which is in the list of pages in `open`, while `StatusScreen` isn't.
    personNamed('vikram').skipToUpi = 'APPROVED';
  });

  test('on the page for biometric login, the customer can log in with a fingerprint', async () => {
    await open(FingerPrintLogin, 'vikram');
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
    expect(requests('logIn')[0].body).toMatchObject({ identity: { identifierType: 'FINGERPRINT' } });
    expect(toasts).toEqual([]);
  });

  test('the login page shows the biometric prompt only once when the customer returns to the app', async () => {
    phone.appState = 'background';
    await open(FingerPrintLogin, 'vikram');
    // Waits in real time, because a login that started too early would only show up after a
    // moment.
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(requests('logIn')).toHaveLength(0);
    await act(() => phone.send('appState', 'active'));
    // The second event must not start another login, which the count of requests at the end
    // proves.
    await act(() => phone.send('appState', 'active'));
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
    expect(requests('logIn')).toHaveLength(1);
  });

  test.each(['cancelled', 'lockedOut'] as const)(
    'if the biometric prompt of the login page is %s, the login page for the app PIN opens',
    async (answer) => {
      phone.biometricAnswer = answer;
      await open(FingerPrintLogin, 'vikram');
      expect(await screen.findByText('AppPinLogin')).toBeTruthy();
      expect(requests('logIn')).toHaveLength(0);
    },
  );

  test('after a new fingerprint was added to the phone, the customer must log in with the app PIN', async () => {
    // The order matters: the owner is recognised once before the fingerprints change, so the app
    // can notice the difference when the page opens.
    await recogniseOwner({ description: 'Yesterday' });
    phone.fingerChanges++;
    await open(FingerPrintLogin, 'vikram');
    expect(await screen.findByText('AppPinLogin')).toBeTruthy();
    expect(toasts).toEqual(['The fingerprints on your phone have changed. Please use your app PIN.']);
    expect(requests('logIn')).toHaveLength(0);
  });

  test('if the backend refuses a login with biometrics, the login page for the app PIN opens', async () => {
    await open(FingerPrintLogin, 'vikram');
    // No waiting is allowed between `open` and this line, because the page sends its request by
    // itself.
    mockNextResponse({ key: 'logIn', status: 401 });
    expect(await screen.findByText('AppPinLogin')).toBeTruthy();
    expect(toasts).toEqual(['Error. Log in with your app PIN']);
  });

  test('if the backend doesn’t respond to a biometric login, the customer can start the biometric login again', async () => {
    await open(FingerPrintLogin, 'vikram');
    mockNextResponse({ key: 'logIn', status: 0 });
    await waitFor(() => expect(toasts).toEqual(['Service Unavailable']));
    // The message can appear before the button is enabled again, and a press on a disabled button
    // has no effect.
    await waitFor(() => expect(key('Use fingerprint or face')).toBeEnabled());
    press('Use fingerprint or face');
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
  });

  test.each(['Use app PIN', 'Use fingerprint or face'])(
    'on the biometric login page, "%s" opens the PIN page if no secret for the biometric login is stored',
    async (name) => {
      // Renders the page without `fillPhone`, so this test stores no secret for it.
      renderScreen(FingerPrintLogin, undefined, ['AppPinLogin']);
      press(name);
      expect(await screen.findByText('AppPinLogin')).toBeTruthy();
    },
  );
});
