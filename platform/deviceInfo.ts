import { AppState, Platform } from 'react-native';
import { optionalNativeModule, requireNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

export interface DeviceRecord {
  deviceName: string;
  deviceId: string;
  systemName: string;
  systemVersion: string;
  /** iOS only. */
  advertisingId?: string;
}

export interface DeviceInfo {
  getDeviceInfo(): Promise<DeviceRecord>;
  /** Android's app-set identifier; the field is absent where the phone gives none. */
  getAppSetIdSync(): { appSetId?: string };
  getAppSetId(fresh: true): Promise<string>;
  getDeviceModelName(fresh: true): Promise<string>;
  /** The app came to the front or left it. */
  onStateChanged(fn: (state: string) => void): Unsubscribe;
}

type Service = Pick<DeviceInfo, 'getDeviceInfo' | 'getAppSetIdSync' | 'getAppSetId'>;

const MODULE = 'DeviceInfoModule';
const loadDevice = () => import('expo-device');

async function readDeviceInfo(): Promise<DeviceRecord> {
  const device = await loadDevice();
  const application = await import('expo-application');
  const isAndroid = Platform.OS === 'android';
  const id = isAndroid ? application.getAndroidId() : await application.getIosIdForVendorAsync();
  return {
    // `device.deviceName` is what the owner called the phone, which may contain their own name.
    deviceName: device.modelName ?? '',
    deviceId: id ?? '',
    // On some Android phones `device.osName` is the name of a system build instead of "Android".
    systemName: isAndroid ? 'Android' : (device.osName ?? ''),
    systemVersion: device.osVersion ?? '',
  };
}

export const deviceInfo: DeviceInfo = {
  getDeviceInfo: () => optionalNativeModule<Service>(MODULE)?.getDeviceInfo() ?? readDeviceInfo(),
  getAppSetIdSync: () => optionalNativeModule<Service>(MODULE)?.getAppSetIdSync() ?? {},
  getAppSetId: async (fresh) => requireNativeModule<Service>(MODULE).getAppSetId(fresh),
  getDeviceModelName: async () => (await loadDevice()).modelName ?? 'unknown',
  onStateChanged(fn) {
    const subscription = AppState.addEventListener('change', fn);
    return () => subscription.remove();
  },
};
