/*
 * Runs the device functions on the sandbox phone, with some platform calls replaced by bad or
 * failing ones. The tests compare the returned values, the entries in `phone.reports` and the id
 * that ends up in `authSession`.
 */
import { deviceInfo } from '../../platform/deviceInfo';
import { os } from '../../platform/os';
import { olderSecureStore } from '../../platform/secureStore';
import { phone } from '../../sandbox/testing';
import { authSession } from '../session/authSession';
import { fireAppSetIdEvent } from './fireAppSetIdEvent';
import { getAppSetId } from './getAppSetId';
import { getDeviceInfo } from './getDeviceInfo';
import { getInstanceId } from './getInstanceId';

afterEach(() => jest.restoreAllMocks());

test('`getDeviceInfo` and `getAppSetId` return null and report an error if the phone returns invalid data', async () => {
  // A string fails the `typeof` check, so the function reports it and falls through to its final
  // `return null`. The cast gets the wrong type past the compiler.
  jest.spyOn(deviceInfo, 'getDeviceInfo').mockResolvedValueOnce('Pixel' as never);
  expect(await getDeviceInfo()).toBeNull();
  jest.spyOn(deviceInfo, 'getAppSetIdSync').mockReturnValueOnce({});
  expect(await getAppSetId()).toBeNull();
  expect(phone.reports.map(({ name }) => name)).toEqual([
    'Error at getDeviceInfo in DeviceInfoUtils | error :: device info is not an object Pixel',
    'MissingValues: AppSetID Not presented',
  ]);
});

test('if the phone is offline, `fireAppSetIdEvent` sends its analytics event with the IP address 0.0.0.0', async () => {
  // `getPublicIp` swallows this rejection, so the status event is the only report expected.
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  await fireAppSetIdEvent();
  expect(phone.reports).toMatchObject([
    { name: 'Status', params: { ipAddress: '0.0.0.0', appSetID: 'app-set-1' } },
  ]);
});

test('on iOS, the app keeps its first installation id, even if the phone returns another id later', async () => {
  os.name = 'ios';
  phone.installationId = 'first';
  expect(await getInstanceId()).toBe(true);
  phone.installationId = 'second';
  // This call finds "first" in the storage, so it doesn't ask the phone for an id again.
  await getInstanceId();
  expect(authSession.instanceId).toBe('first');

  phone.reset();
  os.name = 'ios';
  // The inner quotes belong to the stored text, which is JSON. The id must come back without them,
  // even though it was written through the older store.
  await olderSecureStore.setString('iosInstanceId', '"old"');
  await getInstanceId();
  expect(authSession.instanceId).toBe('old');
});
