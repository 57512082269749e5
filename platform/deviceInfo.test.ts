import { Platform } from 'react-native';
import type { DeviceInfo } from './deviceInfo';

jest.mock('expo-device', () => ({
  osName: 'POCO/vayu_eea/vayu:11/RKQ1.200826.002:user/release-keys',
  osVersion: '11',
  modelName: 'Poco X3 Pro',
  deviceName: "Meera's phone",
}));
jest.mock('expo-application', () => ({
  getAndroidId: () => 'android-id',
  getIosIdForVendorAsync: () => Promise.reject(new Error('Not an iPhone')),
}));

test('`getDeviceInfo` returns "Android" as the system name of every Android phone', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let own: DeviceInfo | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    own = require('./deviceInfo').deviceInfo;
  });
  expect(await own?.getDeviceInfo()).toEqual({
    deviceName: 'Poco X3 Pro',
    deviceId: 'android-id',
    systemName: 'Android',
    systemVersion: '11',
  });
});
