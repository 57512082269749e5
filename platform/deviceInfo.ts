import { AppState, Platform } from 'react-native';
import { optionalNativeModule, requireNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

export interface DeviceRecord {
  deviceName: string;
  deviceId: string;
  systemName: string;
  systemVersion: string;
  /** Advertising id, on iOS only. */
  advertisingId?: string;
}

export interface DeviceInfo {
  getDeviceInfo(): Promise<DeviceRecord>;
  /** Returns Android's app set id. The field is missing if the phone has no such id. */
  getAppSetIdSync(): { appSetId?: string };
  getAppSetId(fresh: true): Promise<string>;
  getDeviceModelName(fresh: true): Promise<string>;
  /** Calls `fn` when the app comes to the foreground or leaves it. */
  onStateChanged(fn: (state: string) => void): Unsubscribe;
}

type Service = Pick<DeviceInfo, 'getDeviceInfo' | 'getAppSetIdSync' | 'getAppSetId'>;

/** Advertising id that iOS gives to every app that may not track the customer. */
const NO_ADVERTISING_ID = '00000000-0000-0000-0000-000000000000';

const MODULE = 'DeviceInfoModule';
const loadDevice = () => import('expo-device');

async function readDeviceInfo(): Promise<DeviceRecord> {
  const device = await loadDevice();
  const application = await import('expo-application');
  const isAndroid = Platform.OS === 'android';
  const id = isAndroid ? application.getAndroidId() : await application.getIosIdForVendorAsync();
  return {
    // Uses the model name, because `device.deviceName` is chosen by the owner and may contain the owner's name.
    deviceName: device.modelName ?? '',
    deviceId: id ?? '',
    // On some Android phones `device.osName` is the name of a system build instead of "Android".
    systemName: isAndroid ? 'Android' : (device.osName ?? ''),
    systemVersion: device.osVersion ?? '',
    ...(!isAndroid && { advertisingId: NO_ADVERTISING_ID }),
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
