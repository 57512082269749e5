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

test('an Android phone that names its system build is still an Android phone', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let own: DeviceInfo | undefined;
  // The phone's own functions, not the simulated ones.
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
