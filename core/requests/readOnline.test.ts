/*
 * Checks that `readOnline` repeats a failed reading only after the phone was offline and has a
 * network again. The mocked `subscribe` hands its listener to `tell`, so the test plays the
 * network's changes.
 */
import { network } from '../../platform/network';
import { readOnline } from './readOnline';

const state = (isConnected: boolean) => ({
  type: 'wifi',
  isConnected,
  isInternetReachable: null,
  isConnectionExpensive: null,
});

test('what failed without a network is read again once there is one', async () => {
  let tell: Parameters<typeof network.subscribe>[0] = () => {};
  const stop = jest.fn();
  jest.spyOn(network, 'now').mockResolvedValue(state(false));
  jest.spyOn(network, 'subscribe').mockImplementation((fn) => {
    tell = fn;
    return stop;
  });
  const read = jest.fn().mockRejectedValueOnce(new Error('no network')).mockResolvedValue('there');
  const reading = readOnline(read);
  // Lets pending promises run until `readOnline` has subscribed; before that, `tell` is still the
  // empty function and the reading would never finish.
  await jest.requireActual('node:timers/promises').setImmediate();
  tell(state(false));
  expect(read).toHaveBeenCalledTimes(1);
  tell(state(true));
  expect(await reading).toBe('there');
  expect(stop).toHaveBeenCalledTimes(1);
});

test('with a network a failure is one', async () => {
  jest.spyOn(network, 'now').mockResolvedValue(state(true));
  await expect(readOnline(() => Promise.reject(new Error('500')))).rejects.toThrow('500');
});
