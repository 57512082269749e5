/*
 * Checks the device data that the real module reads through two Expo libraries, which are mocked
 * here. `readDevice` sets the platform and then loads a separate copy of the module for each call.
 */
import { Platform } from 'react-native';
import type { DeviceInfo } from './deviceInfo';

// Here `osName` is a build name and `deviceName` contains the owner's name. Neither may appear in
// the Android result.
jest.mock('expo-device', () => ({
  osName: 'POCO/vayu_eea/vayu:11/RKQ1.200826.002:user/release-keys',
  osVersion: '11',
  modelName: 'Poco X3 Pro',
  deviceName: "Meera's phone",
}));
jest.mock('expo-application', () => ({
  getAndroidId: () => 'android-id',
  getIosIdForVendorAsync: async () => 'ios-id',
}));

/** Returns the data of the real module, because tests use the simulated phone otherwise. */
function readDevice(os: 'android' | 'ios') {
  jest.replaceProperty(Platform, 'OS', os);
  let own: DeviceInfo | undefined;
  jest.isolateModules(() => {
    own = require('./deviceInfo').deviceInfo;
  });
  return own?.getDeviceInfo();
}

test('`getDeviceInfo` returns "Android" as the system name of every Android phone', async () => {
  // `toEqual` would also fail if Android returned an advertising id.
  expect(await readDevice('android')).toEqual({
    deviceName: 'Poco X3 Pro',
    deviceId: 'android-id',
    systemName: 'Android',
    systemVersion: '11',
  });
});

test('on iPhones, `getDeviceInfo` returns an advertising id, which UPI needs to start', async () => {
  // `toMatchObject` compares only the two ids, so the mocked Android names don't matter on iOS.
  expect(await readDevice('ios')).toMatchObject({
    deviceId: 'ios-id',
    advertisingId: '00000000-0000-0000-0000-000000000000',
  });
});
