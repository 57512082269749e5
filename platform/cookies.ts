import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

/** `scripts/patchPackages.mjs` adds `clearStorage` to this native module. */
interface WebViews extends TurboModule {
  clearStorage(): void;
}

/** Deletes what web pages have stored on the phone, such as logins at stores. */
export const cookies = {
  clear(): void {
    TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
  },
  /**
   * Deletes everything that web pages have stored: cookies and, on Android, also other data. Don't use this after a
   * payment, because Android's web views share one storage and the customer would be logged out of stores.
   */
  clearWithStorage(): void {
    cookies.clear();
    if (Platform.OS === 'android') TurboModuleRegistry.get<WebViews>('RNCWebViewModule')?.clearStorage();
  },
};
