/*
 * Reads one identifier per platform: the app set id on Android and the device id on iOS. The
 * platform readers throw if their id is missing, and `getDeviceDetails` turns every such failure
 * into a logged event and an empty result, so callers need no error handling.
 */
import { getAppSetId } from '../../../core/device/getAppSetId';
import { getDeviceInfo } from '../../../core/device/getDeviceInfo';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { EventLogger } from '../../../core/logging/EventLogger';
import { os } from '../../../platform/os';
import type { DeviceDetails } from './SimBindingApiService';

const missing = (field: string, where: string) =>
  createQuorvelError(`${field} in ${where}`, services.VynAuth, errorNames.MissingValues);

async function getAndroidDeviceDetails(): Promise<DeviceDetails> {
  const appSetId = (await getAppSetId())?.appSetId;
  // An empty string counts as missing too, so the backend isn't sent a blank id.
  if (!appSetId) throw missing('appSetId', 'getAndroidDeviceDetails');
  return { appSetId, platform: 'ANDROID' };
}

async function getIosDeviceDetails(): Promise<DeviceDetails> {
  const deviceId = (await getDeviceInfo())?.deviceId;
  if (!deviceId) throw missing('deviceId', 'getIosDeviceDetails');
  return { deviceId, platform: 'IOS' };
}

/**
 * Returns ids with which the backend recognises this phone. The SIM verification also works without them, so the result
 * is `{}` if they can't be read.
 */
export async function getDeviceDetails(): Promise<DeviceDetails> {
  try {
    // `await` is needed here: if the promise were returned directly, its rejection would bypass
    // the `catch` block and reach the caller.
    return await (os.name === 'ios' ? getIosDeviceDetails() : getAndroidDeviceDetails());
  } catch (error) {
    EventLogger.errorEvent({ pageName: 'MobileNumber', methodName: 'getDeviceDetails', error });
    return {};
  }
}
