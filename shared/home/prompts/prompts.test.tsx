/*
 * Tests the prompts of the home page, its back button and the start of Swipe to Pay against a
 * simulated phone. The tests set properties of `phone` before they render `HomePrompts`, then
 * press buttons or send SDK events and check what is on the screen. The last two tests render
 * nothing and call the functions directly, with spies on the platform modules.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomePrompts } from '../../../features/home/prompts/HomePrompts';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { rating } from '../../../platform/rating';
import { shell } from '../../../platform/shell';
import { swipeSdk } from '../../../platform/swipeSdk';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { initZeta, initZetaAndRefreshToken, refreshSwipes } from '../../launch/router/zeta';
import { useUpiLock } from '../../upi/useUpiLock';
import { handleBackButtonClick } from './handleBackButtonClick';

/**
 * Sends an install status as if the phone's SDK had reported it. `act` lets React apply the
 * resulting updates before the test continues.
 */
const installStatus = (payload: number) => act(() => phone.send('sdk', { event: 'installStatus', payload }));

beforeEach(() => signInAs('asha'));

test('the home page offers an app update, downloads it and asks the customer to install it', async () => {
  phone.storeUpdate = '2.0.0';
  renderScreen(HomePrompts);
  await screen.findByText('A new app version is available');
  // The offered update also disables UPI, which the customer sees nowhere in this sheet, so the
  // test reads the store.
  expect(useUpiLock.getState().disableUPIUseState).toBe('UPDATE_REQUIRED');

  fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  await screen.findByText('The update is ready');
  fireEvent.press(screen.getByRole('button', { name: 'Install later' }));
  // The customer has closed the sheet, so this install status has no effect.
  await installStatus(5);
  expect(screen.queryByText(/update/i)).toBeNull();
});

test('the app shows an error if the download of an app update is cancelled', async () => {
  phone.storeUpdate = '2.0.0';
  renderScreen(HomePrompts);
  fireEvent.press(await screen.findByRole('button', { name: 'Update' }));
  await installStatus(3);
  screen.getByText('The update is ready');
  // The error has to replace a sheet that already says the update is ready, so the order of the
  // two statuses matters.
  await installStatus(6);
  screen.getByText('We couldn’t update the app');
});

test('the hint about battery optimisation on the home page opens the phone’s battery settings', async () => {
  phone.batteryOptimised = true;
  renderScreen(HomePrompts);
  fireEvent.press(await screen.findByRole('button', { name: 'DISABLE' }));
  await waitFor(() => expect(phone.openedLinks).toEqual(['settings:battery']));
  await waitFor(() => expect(screen.queryByText('DISABLE')).toBeNull());
  // The hint leaves a mark in the store of the phone, not just in the state of the component.
  expect(await keyValueStore.get('seen-battery-optimisation')).toBe('yes');
});

test('the home page asks for an app rating only after the physical card has been activated', async () => {
  const rate = jest.spyOn(rating, 'rate');
  const { GLOBAL_DATA } = jest.requireActual('../../../core/session/GLOBAL_DATA');
  GLOBAL_DATA.virtual[0] = false;
  const { navigation } = renderScreen(HomePrompts);
  expect(rate).not.toHaveBeenCalled();
  GLOBAL_DATA.virtual[0] = null;
  // Changes the screen and pushes `StatusScreen` after the data has changed. The rating must have
  // been requested exactly once by the end of both steps.
  act(() => navigation.navigate('FirstScreen'));
  act(() => navigation.push('StatusScreen'));
  expect(rate).toHaveBeenCalledTimes(1);
});

test('on the home page, pressing the back button twice within ten seconds closes the app', () => {
  jest.useFakeTimers();
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const exit = jest.spyOn(shell, 'exitApp').mockImplementation(() => {});
  handleBackButtonClick();
  // One millisecond more than the ten-second limit, so the second press counts as a first press
  // again and shows the hint.
  jest.advanceTimersByTime(10_001);
  handleBackButtonClick();
  expect(show).toHaveBeenCalledTimes(2);
  expect(exit).not.toHaveBeenCalled();
  // The limit runs from the latest press, not from the first one. The third press comes 19,001 ms
  // after the first but 9,000 ms after the second, so it closes the app.
  jest.advanceTimersByTime(9_000);
  handleBackButtonClick();
  expect(exit).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('the app starts and refreshes Swipe to Pay only on Android, not on an iPhone', async () => {
  const refresh = jest.spyOn(swipeSdk, 'refreshSwipes');
  const update = jest.spyOn(swipeSdk, 'updateFcmToken');
  // Returns the calls so far as [refreshes, token updates]. The counts add up over the whole test,
  // so each expectation includes the earlier steps.
  const counts = () => [refresh.mock.calls.length, update.mock.calls.length];
  await initZeta();
  expect(counts()).toEqual([1, 0]);
  await initZetaAndRefreshToken();
  expect(counts()).toEqual([1, 1]);
  // With a failed `keepSessionAlive` request, `refreshSwipes` must not reach the SDK, so both
  // counts stay the same.
  mockNextResponse({ key: 'keepSessionAlive', status: 500 });
  await refreshSwipes();
  expect(counts()).toEqual([1, 1]);

  // Remembers the number of requests, because the Android steps have already sent some. On iOS,
  // none of the three functions may add to it.
  const sent = requests().length;
  os.name = 'ios';
  for (const start of [initZeta, initZetaAndRefreshToken, refreshSwipes]) await start();
  expect(requests()).toHaveLength(sent);
});
