import { phone } from '../sandbox/phone/phone';
import { createDelivery } from './createDelivery';
import { isInForeground } from './isInForeground';
import { os } from './os';
import { type Push, push } from './push';

const mockToken = jest.fn();
jest.mock('./optionalNativeModule', () => ({
  ...jest.requireActual('./optionalNativeModule'),
  requireNativeModule: () => ({ getDevicePushTokenAsync: mockToken }),
}));

test('a phone that had no network is asked for its push token again', async () => {
  let own: Push | undefined;
  // The phone's own functions, not the simulated ones.
  jest.isolateModules(() => {
    own = require('./push').push;
  });
  mockToken.mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE')).mockResolvedValueOnce('token');
  await expect(own?.getToken()).rejects.toThrow('SERVICE_NOT_AVAILABLE');
  expect(await own?.getToken()).toBe('token');
});

describe('a push message', () => {
  const calls: string[] = [];
  const install = () => {
    push.onBackgroundMessage(({ messageId }) => void calls.push(`background ${messageId}`));
    push.onMessage(({ messageId }) => void calls.push(`front ${messageId}`));
  };
  beforeEach(() => calls.splice(0));

  test('that starts the app waits for the handlers', async () => {
    const arrival = phone.send('push', { where: 'notRunning', messageId: 'm0' });
    install();
    await arrival;
    expect(calls).toEqual(['background m0']);
  });

  test.each(['front', 'background'] as const)('reaches one handler once: %s', async (where) => {
    install();
    await phone.send('push', { where, messageId: where });
    await phone.send('push', { where, messageId: where });
    expect(calls).toEqual([`${where} ${where}`]);
  });

  test.each([
    ['ios', 'active', 'front'],
    ['ios', 'inactive', 'front'],
    ['ios', 'background', 'background'],
    ['android', 'background', 'background'],
  ] as const)('on %s, while the app is %s, goes the way for the %s', async (system, state, expected) => {
    os.name = system;
    phone.appState = state;
    const delivery = createDelivery<string>(isInForeground);
    const taken = jest.fn();
    Object.assign(delivery, { front: () => taken('front'), background: () => taken('background') });
    await delivery.deliver('m1', 'message');
    expect(taken.mock.calls).toEqual([[expected]]);
  });

  test('keeps the process awake until its handler is done, whichever road reports it', async () => {
    const delivery = createDelivery<string>(() => false);
    let finish = () => {};
    delivery.background = () =>
      new Promise((resolve) => {
        finish = resolve;
      });
    const done: string[] = [];
    const roads = ['task', 'listener'].map((road) =>
      delivery.deliver('m1', 'message').then(() => done.push(road)),
    );
    await new Promise(setImmediate);
    expect(done).toEqual([]);
    finish();
    await Promise.all(roads);
    expect(done).toEqual(['task', 'listener']);
  });
});
