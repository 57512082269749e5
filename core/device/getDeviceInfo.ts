import { type DeviceRecord, deviceInfo } from '../../platform/deviceInfo';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';

/** Returns the phone's name, id and operating system, or null if they can't be read. */
export async function getDeviceInfo(): Promise<DeviceRecord | null> {
  const report = (what: unknown) =>
    sendErrorToFirebase(`Error at getDeviceInfo in DeviceInfoUtils | error :: ${what}`);
  try {
    const device: unknown = await deviceInfo.getDeviceInfo();
    if (device === null || device === undefined) return null;
    // This cast only checks that the result is an object. The types of its fields aren't checked.
    if (typeof device === 'object') return device as DeviceRecord;
    report(`device info is not an object ${device}`);
  } catch (error) {
    report(error);
  }
  return null;
}
