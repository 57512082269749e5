/*
 * Checks `onDeviceEvent` with a simulated native module that sends only while it has a listener,
 * and without a module. Both tests send through `DeviceEventEmitter`, because `NativeEventEmitter`
 * receives its events from there too.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { onDeviceEvent } from './optionalNativeModule';

afterEach(() => {
  delete NativeModules.PaymentModule;
});

test('`onDeviceEvent` registers a listener with the native module, because some modules send no events without a listener', () => {
  let listeners = 0;
  NativeModules.PaymentModule = {
    addListener: () => {
      listeners += 1;
    },
    // `NativeEventEmitter` calls this with the number of removed listeners, here 1, so `stop`
    // brings `listeners` back to 0.
    removeListeners: (count: number) => {
      listeners -= count;
    },
  };
  const send = (payload: string) => listeners > 0 && DeviceEventEmitter.emit('paid', payload);

  const heard: string[] = [];
  const stop = onDeviceEvent<string>('PaymentModule', 'paid', (payload) => void heard.push(payload));
  send('first');
  stop();
  send('second');
  expect(heard).toEqual(['first']);
  expect(listeners).toBe(0);
});

test('if the native module is missing, `onDeviceEvent` receives the events of `DeviceEventEmitter`', () => {
  const fn = jest.fn();
  const stop = onDeviceEvent('PaymentModule', 'paid', fn);
  DeviceEventEmitter.emit('paid', 'first');
  stop();
  expect(fn).toHaveBeenCalledWith('first');
});
