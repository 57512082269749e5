import { type DeviceRecord, deviceInfo } from '../../platform/deviceInfo';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';

/** The device's name, id and system, or null where they can't be had. */
export async function getDeviceInfo(): Promise<DeviceRecord | null> {
  const report = (what: unknown) =>
    sendErrorToFirebase(`Error at getDeviceInfo in DeviceInfoUtils | error :: ${what}`);
  try {
    const device: unknown = await deviceInfo.getDeviceInfo();
    if (device === null || device === undefined) return null;
    if (typeof device === 'object') return device as DeviceRecord; // As the phone's module says.
    report(`device info is not an object ${device}`);
  } catch (error) {
    report(error);
  }
  return null;
}
