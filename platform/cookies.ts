import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

/** As `scripts/patchPackages.mjs` completes it. */
interface WebViews extends TurboModule {
  clearStorage(): void;
}

/** What web pages have left on the phone: the sign-in at a shop above all. */
export const cookies = {
  clear(): void {
    TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
  },
  /**
   * The same, with what pages keep otherwise. On Android all have one store for that, private ones too: cleared after a
   * payment, it would sign the customer out of the shops. On an iPhone they keep nothing.
   */
  clearWithStorage(): void {
    cookies.clear();
    if (Platform.OS === 'android') TurboModuleRegistry.get<WebViews>('RNCWebViewModule')?.clearStorage();
  },
};
