/*
 * Covers push handling at three levels: fetching the token with a mocked native module, the
 * handlers of `push` on the simulated phone, and `createDelivery` on its own. The handler tests
 * share one `push` and therefore one delivery, while the later tests create a delivery per case.
 */
import { phone } from '../sandbox/phone/phone';
import { createDelivery } from './createDelivery';
import { isInForeground } from './isInForeground';
import { os } from './os';
import { type Push, push } from './push';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. This one is read when `requireNativeModule` is called, by which time it
 * has its value.
 */
const mockToken = jest.fn();
jest.mock('./optionalNativeModule', () => ({
  ...jest.requireActual('./optionalNativeModule'),
  requireNativeModule: () => ({ getDevicePushTokenAsync: mockToken }),
}));

test('if `getToken` fails because the phone is offline, the next call of `getToken` can still return the push token', async () => {
  let own: Push | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    own = require('./push').push;
  });
  mockToken.mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE')).mockResolvedValueOnce('token');
  await expect(own?.getToken()).rejects.toThrow('SERVICE_NOT_AVAILABLE');
  expect(await own?.getToken()).toBe('token');
});

describe('push messages', () => {
  const calls: string[] = [];
  const install = () => {
    push.onBackgroundMessage(({ messageId }) => void calls.push(`background ${messageId}`));
    push.onMessage(({ messageId }) => void calls.push(`front ${messageId}`));
  };
  beforeEach(() => calls.splice(0));

  test('if a push message starts the app, the simulated phone delivers the message only after the app has registered its handler', async () => {
    // Not awaited yet, so that the message is under way before `install` registers a handler.
    const arrival = phone.send('push', { where: 'notRunning', messageId: 'm0' });
    install();
    await arrival;
    expect(calls).toEqual(['background m0']);
  });

  test.each(['front', 'background'] as const)(
    'if a push message arrives twice, its handler is called only once (app state: %s)',
    async (where) => {
      install();
      // The app state doubles as the message id, so the shared delivery doesn't take the second
      // run for a repeat of the first.
      await phone.send('push', { where, messageId: where });
      await phone.send('push', { where, messageId: where });
      expect(calls).toEqual([`${where} ${where}`]);
    },
  );

  test.each([
    ['ios', 'active', 'front'],
    ['ios', 'inactive', 'front'],
    ['ios', 'background', 'background'],
    ['android', 'background', 'background'],
  ] as const)(
    'on %s, a push message that arrives in the app state "%s" is passed to the %s handler',
    async (system, state, expected) => {
      os.name = system;
      phone.appState = state;
      const delivery = createDelivery<string>(isInForeground);
      const taken = jest.fn();
      Object.assign(delivery, { front: () => taken('front'), background: () => taken('background') });
      await delivery.deliver('m1', 'message');
      expect(taken.mock.calls).toEqual([[expected]]);
    },
  );

  test('the app keeps running in the background until the handler of a push message has finished', async () => {
    const delivery = createDelivery<string>(() => false);
    let finish = () => {};
    delivery.background = () =>
      new Promise((resolve) => {
        finish = resolve;
      });
    const done: string[] = [];
    // Both calls carry the id m1, so the handler runs for one of them, and the other must still
    // wait for it. If it ran twice, `finish` would resolve only the later promise and
    // `Promise.all` would hang.
    const roads = ['task', 'listener'].map((road) =>
      delivery.deliver('m1', 'message').then(() => done.push(road)),
    );
    // Lets pending promise callbacks run, so that a call that ended too early would already be in
    // `done`.
    await new Promise(setImmediate);
    expect(done).toEqual([]);
    finish();
    await Promise.all(roads);
    expect(done).toEqual(['task', 'listener']);
  });
});
