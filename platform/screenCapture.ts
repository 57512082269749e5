import { Platform } from 'react-native';
import { optionalNativeModule, requireNativeModule } from './optionalNativeModule';
import { findScreenSharingApps, openSettingsOf } from './screenSharingApps';

export interface MirroringApps {
  hasApps: boolean;
  installedApps: { appName: string; appIcon: string; packageName: string }[];
}

export interface ScreenCapture {
  forbid(): Promise<void>;
  allow(): Promise<void>;
  /**
   * Blurs the app in the app switcher, on iOS only. On Android, `forbid` also hides the app in the list of recent apps.
   */
  hideAmongOpenApps(): Promise<void>;
  areScreenMirroringAppsInstalled(): Promise<MirroringApps>;
  launchAppSetting(packageName: string): Promise<void>;
  /**
   * The following methods need the app's own native module for Android. Without that module, they reject with kind
   * "missing".
   */
  startListening(): Promise<void>;
  stopListening(): Promise<void>;
  getListOfAllInstalledApps(): Promise<unknown>;
  launchApp(packageName: string): Promise<void>;
}

const MODULE = 'screenCaptureModule';
const load = () => import('expo-screen-capture');
const service = async () => requireNativeModule<ScreenCapture>(MODULE);

/** Native module of `expo-screen-capture` that blocks screenshots. */
interface LibraryModule {
  preventScreenCapture(): Promise<void>;
}

export const screenCapture: ScreenCapture = {
  async forbid() {
    const found = optionalNativeModule<ScreenCapture>(MODULE);
    if (found) return found.forbid();
    // On iOS, calls the library's own function, which ignores repeated calls. A second direct call of the native module
    // would turn the screen black.
    if (Platform.OS !== 'android') return (await load()).preventScreenCaptureAsync();
    // Calls the native module directly, because Android may have created a new window since the last call and the
    // library ignores repeated calls.
    await requireNativeModule<LibraryModule>('ExpoScreenCapture').preventScreenCapture();
  },
  async allow() {
    const found = optionalNativeModule<ScreenCapture>(MODULE);
    await (found ? found.allow() : (await load()).allowScreenCaptureAsync());
  },
  // Blurs the app's preview in the list of open apps. Uses the strongest blur, because large digits stay readable with
  // a weaker one.
  hideAmongOpenApps: async () => (await load()).enableAppSwitcherProtectionAsync(1),
  areScreenMirroringAppsInstalled: async () =>
    optionalNativeModule<ScreenCapture>(MODULE)?.areScreenMirroringAppsInstalled() ?? findScreenSharingApps(),
  async launchAppSetting(packageName) {
    const found = optionalNativeModule<ScreenCapture>(MODULE);
    await (found ? found.launchAppSetting(packageName) : openSettingsOf(packageName));
  },
  startListening: async () => (await service()).startListening(),
  stopListening: async () => (await service()).stopListening(),
  getListOfAllInstalledApps: async () => (await service()).getListOfAllInstalledApps(),
  launchApp: async (packageName) => (await service()).launchApp(packageName),
};
