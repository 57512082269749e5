import { optionalNativeModule } from './optionalNativeModule';

/** The card processor's swipe-to-pay SDK (Android). Without it nothing starts and no permission is asked for. */
export interface SwipeSdk {
  /** Starts it with the backend's token; false when it didn't start. */
  init(token: string): Promise<boolean>;
  /** Hands it a message of its own; it shows its pages by itself. */
  startService(
    message: object,
    sessionId: string | null,
    baseAddress: string,
    isInAppPayment: boolean,
  ): Promise<void>;
  refreshSwipes(): Promise<void>;
  updateFcmToken(): Promise<void>;
  /** Whether the app may display over other apps. */
  checkPermission(): Promise<boolean>;
  getPermission(): Promise<void>;
  /** "others" when the app itself must open the battery settings. */
  openBatterySettingsToast(): Promise<string>;
  startBatteryListener(): Promise<void>;
  logout(): Promise<void>;
}

const service = () => optionalNativeModule<SwipeSdk>('Zeta');

export const swipeSdk: SwipeSdk = {
  init: async (token) => service()?.init(token) ?? false,
  startService: async (...request) => service()?.startService(...request),
  refreshSwipes: async () => service()?.refreshSwipes(),
  updateFcmToken: async () => service()?.updateFcmToken(),
  checkPermission: async () => service()?.checkPermission() ?? false,
  getPermission: async () => service()?.getPermission(),
  openBatterySettingsToast: async () => service()?.openBatterySettingsToast() ?? 'others',
  startBatteryListener: async () => service()?.startBatteryListener(),
  logout: async () => service()?.logout(),
};
