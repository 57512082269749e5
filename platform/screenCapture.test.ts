/*
 * Runs the real `screenCapture` against a mock of `expo` that knows only `ExpoScreenCapture`. With
 * null for other names, `forbid` gets past the app's own module to its direct Android call.
 */
import { Platform } from 'react-native';
import type { ScreenCapture } from './screenCapture';

const mockPrevent = jest.fn();
jest.mock('expo', () => ({
  requireOptionalNativeModule: (name: string) =>
    name === 'ExpoScreenCapture' ? { preventScreenCapture: mockPrevent } : null,
}));

test('on Android, every call of `screenCapture.forbid` calls the native module, because a new window may allow screenshots', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let own: ScreenCapture | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    own = require('./screenCapture').screenCapture;
  });
  await own?.forbid();
  await own?.forbid();
  // A count of 1 would mean that a repeated call was ignored.
  expect(mockPrevent).toHaveBeenCalledTimes(2);
});
