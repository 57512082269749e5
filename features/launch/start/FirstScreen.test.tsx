/*
 * Checks the launch screen with a storage that doesn't answer, on a fake clock. Time in the
 * background doesn't count towards the 15 seconds after which the screen offers "Try again".
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { secureStore } from '../../../platform/secureStore';
import { phoneOf } from '../../../sandbox/phones';
import { fillPhone } from '../../../sandbox/signInApp';
import { personNamed, phone } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import FirstScreen from './FirstScreen';

afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const isSlow = () => screen.queryByText('Quorvel is taking longer than usual to open.') !== null;

test('if the phone’s storage is slow, the launch screen shows "Try again" and doesn’t log the customer out', async () => {
  await fillPhone(phoneOf(personNamed('asha')));
  const kept = await SecuredStore.get('TOKEN_OBJECT');
  // Keeps the real function, because the mock below calls it once `answer` has ended the silence.
  const { exists } = secureStore;
  let answer = () => {};
  const silence = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.spyOn(secureStore, 'exists').mockImplementation((key) => silence.then(() => exists(key)));
  jest.useFakeTimers();
  phone.appState = 'background';
  renderScreen(FirstScreen, undefined, ['AppPinLogin', 'WelcomeScreens']);

  await pass(60);
  expect(isSlow()).toBe(false);
  phone.appState = 'active';
  await act(() => phone.send('appState', 'active'));
  // 14 seconds in the foreground plus the next one make 15. The 60 seconds before don't count, or
  // the text would already be visible.
  await pass(14);
  expect(isSlow()).toBe(false);
  await pass(1);
  expect(isSlow()).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(isSlow()).toBe(false);
  // "Try again" starts a new period of 15 seconds.
  await pass(15);
  expect(isSlow()).toBe(true);

  answer();
  await pass(2);
  expect(screen.getByText('AppPinLogin')).toBeTruthy();
  // Slow storage must not be mistaken for a missing token.
  expect(await SecuredStore.get('TOKEN_OBJECT')).toEqual(kept);
});
