import { optionalNativeModule } from './optionalNativeModule';

/** The card processor's swipe-to-pay SDK, on Android only. Without the SDK, all methods do nothing. */
export interface SwipeSdk {
  /** Starts the SDK with a token of the backend. Returns false if the SDK didn't start. */
  init(token: string): Promise<boolean>;
  /** Passes a push message to the SDK, which then opens its own pages. */
  startService(
    message: object,
    sessionId: string | null,
    baseAddress: string,
    isInAppPayment: boolean,
  ): Promise<void>;
  refreshSwipes(): Promise<void>;
  updateFcmToken(): Promise<void>;
  /** Returns true if the app may display over other apps. */
  checkPermission(): Promise<boolean>;
  getPermission(): Promise<void>;
  /** Opens the battery settings, or returns "others" if the app has to open them itself. */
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
