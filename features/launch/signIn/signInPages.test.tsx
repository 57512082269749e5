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
const seesDigits = (count: number) => screen.findByLabelText(`${count} of 4 digits entered`);

async function open(Page: typeof AppPinLogin, name: string, params?: object) {
  await fillPhone(phoneOf(personNamed(name)));
  const others = ['MobileNumber', 'OpenDashboard', 'AppPinLogin', 'FingerPrintLogin'];
  renderScreen(Page, params, others);
}

let toasts: string[];
beforeEach(() => {
  toasts = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void toasts.push(text));
});

describe('the PIN page', () => {
  test('a wrong PIN is forgotten and the next one signs in', async () => {
    await open(AppPinLogin, 'priya');
    enter('1111');
    await seesDigits(0);
    expect(toasts).toEqual(['Wrong Code, Not able to verify']);
    enter('2580');
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
  });

  test('a PIN that the backend could not check can be sent again as it is', async () => {
    await open(AppPinLogin, 'priya');
    mockNextResponse({ key: 'logIn', status: 500, delayMs: 50 });
    enter('2580');
    await screen.findByText('Logging in …');
    await screen.findByText('Enter your app PIN');
    await seesDigits(4);
    expect(toasts).toEqual(['Service Unavailable']);
    press('Try again');
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
  });

  test('one PIN is one attempt, whatever is pressed meanwhile', async () => {
    await open(AppPinLogin, 'asha');
    mockNextResponse({ key: 'logIn', status: 401, delayMs: 20 });
    enter('111');
    const last = key('1');
    act(() => {
      for (const each of [last, last, last, last, last]) each.props.onClick();
    });
    await seesDigits(0);
    expect(requests('logIn')).toHaveLength(1);
  });

  test('too many attempts: the number is the way to a new PIN', async () => {
    await open(AppPinLogin, 'farhan');
    enter('2580');
    await screen.findByText('Too many attempts');
    press('Verify mobile number');
    expect(await screen.findByText('MobileNumber')).toBeTruthy();
  });
});

test('who remembers the PIN after all goes back to it, and leaves a number that was tried behind', async () => {
  renderScreen(MobileNumber, { mayReturnToPin: true }, ['AppPinLogin']);
  noteCustomer({}, '9876500099');
  press('Back');
  expect(await screen.findByText('AppPinLogin')).toBeTruthy();
  expect(GLOBAL_DATA.mobileNumber).toBe(UNKNOWN_NUMBER);
});

describe('the page for biometrics', () => {
  beforeEach(() => {
    personNamed('vikram').skipToUpi = 'APPROVED';
  });

  test('signs in with the secret of this phone', async () => {
    await open(FingerPrintLogin, 'vikram');
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
    expect(requests('logIn')[0].body).toMatchObject({ identity: { identifierType: 'FINGERPRINT' } });
    expect(toasts).toEqual([]);
  });

  test('asks a customer who left the app meanwhile on the return, once', async () => {
    phone.appState = 'background';
    await open(FingerPrintLogin, 'vikram');
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(requests('logIn')).toHaveLength(0);
    await act(() => phone.send('appState', 'active'));
    await act(() => phone.send('appState', 'active'));
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
    expect(requests('logIn')).toHaveLength(1);
  });

  test.each(['cancelled', 'lockedOut'] as const)('%s: the PIN takes over', async (answer) => {
    phone.biometricAnswer = answer;
    await open(FingerPrintLogin, 'vikram');
    expect(await screen.findByText('AppPinLogin')).toBeTruthy();
    expect(requests('logIn')).toHaveLength(0);
  });

  test('a finger that somebody has added to the phone opens nothing', async () => {
    await recogniseOwner({ description: 'Yesterday' });
    phone.fingerChanges++;
    await open(FingerPrintLogin, 'vikram');
    expect(await screen.findByText('AppPinLogin')).toBeTruthy();
    expect(toasts).toEqual(['Your fingerprints have changed']);
    expect(requests('logIn')).toHaveLength(0);
  });

  test('a secret that the backend refuses: the PIN takes over', async () => {
    await open(FingerPrintLogin, 'vikram');
    mockNextResponse({ key: 'logIn', status: 401 });
    expect(await screen.findByText('AppPinLogin')).toBeTruthy();
    expect(toasts).toEqual(['Error, Login with App Password']);
  });

  test('without an answer the page offers both ways again', async () => {
    await open(FingerPrintLogin, 'vikram');
    mockNextResponse({ key: 'logIn', status: 0 });
    await waitFor(() => expect(toasts).toEqual(['Service Unavailable']));
    await waitFor(() => expect(key('Use biometrics')).toBeEnabled());
    press('Use biometrics');
    expect(await screen.findByText('OpenDashboard')).toBeTruthy();
  });

  test.each(['Use app PIN', 'Use biometrics'])(
    'without a readable record "%s" leads to the PIN',
    async (name) => {
      renderScreen(FingerPrintLogin, undefined, ['AppPinLogin']);
      press(name);
      expect(await screen.findByText('AppPinLogin')).toBeTruthy();
    },
  );
});
