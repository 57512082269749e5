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
  /** iOS: in the picture that the system shows of the app nothing can be read. On Android `forbid` does it. */
  hideAmongOpenApps(): Promise<void>;
  areScreenMirroringAppsInstalled(): Promise<MirroringApps>;
  launchAppSetting(packageName: string): Promise<void>;
  /** The others need the app's own native module (Android); without it they reject with kind "missing". */
  startListening(): Promise<void>;
  stopListening(): Promise<void>;
  getListOfAllInstalledApps(): Promise<unknown>;
  launchApp(packageName: string): Promise<void>;
}

const MODULE = 'screenCaptureModule';
const load = () => import('expo-screen-capture');
const service = async () => requireNativeModule<ScreenCapture>(MODULE);

/** The native half of `expo-screen-capture`. */
interface LibraryModule {
  preventScreenCapture(): Promise<void>;
}

export const screenCapture: ScreenCapture = {
  async forbid() {
    const found = optionalNativeModule<ScreenCapture>(MODULE);
    if (found) return found.forbid();
    // A second native call would turn an iPhone's app black.
    if (Platform.OS !== 'android') return (await load()).preventScreenCaptureAsync();
    // Android may have made a new window since the last call, and the library passes on only the first call.
    await requireNativeModule<LibraryModule>('ExpoScreenCapture').preventScreenCapture();
  },
  async allow() {
    const found = optionalNativeModule<ScreenCapture>(MODULE);
    await (found ? found.allow() : (await load()).allowScreenCaptureAsync());
  },
  // Less than the whole blur leaves large digits readable.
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
