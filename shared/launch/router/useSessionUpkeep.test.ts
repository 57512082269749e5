import { act, renderHook, waitFor } from '@testing-library/react-native';
import { authSession } from '../../../core/session/authSession';
import { endSession } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { SkipToUpi } from '../../../core/session/SessionRecord';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { keyValueStore } from '../../../platform/keyValueStore';
import { swipeSdk } from '../../../platform/swipeSdk';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { useSessionUpkeep } from './useSessionUpkeep';

const FOUR_MINUTES = 240_000;
afterEach(() => jest.useRealTimers());

test.each<[SkipToUpi, number]>([
  ['PENDING', 2],
  ['DECLINED', 2],
  ['APPROVED', 0],
])(
  'if the customer’s choice to use only UPI is %s, the mounted router extends the session %i times in eight minutes',
  async (skipToUpi, times) => {
    await signInAs('asha');
    GLOBAL_DATA.skipToUpi = skipToUpi;
    jest.useFakeTimers();
    const { unmount } = renderHook(() => useSessionUpkeep());
    await jest.advanceTimersByTimeAsync(2 * FOUR_MINUTES);
    unmount();
    await jest.advanceTimersByTimeAsync(2 * FOUR_MINUTES);
    expect(requests('keepSessionAlive')).toHaveLength(times);
  },
);

test('if the session can’t be extended, the dialog about the expired session opens', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'keepSessionAlive', status: 401 });
  jest.useFakeTimers();
  renderHook(() => useSessionUpkeep());
  await act(() => jest.advanceTimersByTimeAsync(FOUR_MINUTES));
  expect(useSessionExpiry.getState().isExpired).toBe(true);
});

test('the app doesn’t extend a session after the customer has logged out', async () => {
  await signInAs('asha');
  const clock = () => jest.advanceTimersByTimeAsync(FOUR_MINUTES);
  jest.useFakeTimers();
  const { rerender } = renderHook(() => useSessionUpkeep());
  endSession();
  await act(clock);
  expect(requests('keepSessionAlive')).toEqual([]);
  expect(useSessionExpiry.getState().isExpired).toBe(false);

  jest.useRealTimers();
  await signInAs('tara');
  GLOBAL_DATA.fcmToken[0] = 'token-1';
  jest.useFakeTimers();
  rerender({});
  await act(clock);
  const [told, kept] = [requests('refreshDeviceToken').at(-1), requests('keepSessionAlive').at(-1)];
  expect(told?.headers['authorization-info']).toBe(authSession.sessionId);
  expect(kept?.headers['authorization-info']).toBe(authSession.sessionId);
});

test('each new push token is sent to the backend, but nothing is sent while the phone has no push token', async () => {
  await signInAs('asha');
  GLOBAL_DATA.fcmToken[0] = null;
  const { unmount } = renderHook(() => useSessionUpkeep());
  expect(requests('refreshDeviceToken')).toEqual([]);
  phone.send('sdk', { event: 'pushToken', payload: 'token-2' });
  await waitFor(() =>
    expect(requests('refreshDeviceToken').map(({ body }) => body)).toEqual([{ androidFcmToken: 'token-2' }]),
  );
  unmount();
  phone.send('sdk', { event: 'pushToken', payload: 'token-3' });
  expect(GLOBAL_DATA.fcmToken[0]).toBe('token-2');
});

test('a new push token is sent to the card processor only once, even if the customer logs in again', async () => {
  const update = jest.spyOn(swipeSdk, 'updateFcmToken');
  await signInAs('asha');
  await keyValueStore.set('fcmToken', 'token-1');
  GLOBAL_DATA.fcmToken[0] = 'token-2';
  for (const _ of ['this sign-in', 'the next']) {
    const { unmount } = renderHook(() => useSessionUpkeep());
    await waitFor(async () => expect(await keyValueStore.get('fcmToken')).toBe('token-2'));
    await waitFor(() => expect(update).toHaveBeenCalledTimes(1));
    unmount();
  }
  expect(requests('refreshDeviceToken')).toHaveLength(2);
});
