import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

/** What web pages have left on the phone: the sign-in at a shop above all. */
export const cookies = {
  clear(): void {
    TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
  },
};
