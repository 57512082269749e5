import { Platform } from 'react-native';
import type { ScreenCapture } from './screenCapture';

const mockPrevent = jest.fn();
jest.mock('expo', () => ({
  requireOptionalNativeModule: (name: string) =>
    name === 'ExpoScreenCapture' ? { preventScreenCapture: mockPrevent } : null,
}));

test('each call of `screenCapture.forbid` blocks screenshots again, because Android may have opened new windows', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let own: ScreenCapture | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    own = require('./screenCapture').screenCapture;
  });
  await own?.forbid();
  await own?.forbid();
  expect(mockPrevent).toHaveBeenCalledTimes(2);
});
