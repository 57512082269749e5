import { type DeviceRecord, deviceInfo } from '../../platform/deviceInfo';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';

/** Returns the phone's name, id and operating system, or null if they can't be read. */
export async function getDeviceInfo(): Promise<DeviceRecord | null> {
  const report = (what: unknown) =>
    sendErrorToFirebase(`Error at getDeviceInfo in DeviceInfoUtils | error :: ${what}`);
  try {
    const device: unknown = await deviceInfo.getDeviceInfo();
    if (device === null || device === undefined) return null;
    // Only the type of the result is checked, not the types of its fields.
    if (typeof device === 'object') return device as DeviceRecord;
    report(`device info is not an object ${device}`);
  } catch (error) {
    report(error);
  }
  return null;
}
