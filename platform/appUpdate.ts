import { links } from './links';
import { onDeviceEvent, optionalNativeModule } from './optionalNativeModule';
import { os } from './os';
import { thirdPartyConfig } from './thirdPartyConfig';
import type { Unsubscribe } from './Unsubscribe';

/** The store's in-app update (Android). */
export interface AppUpdate {
  checkAppUpdate(answer: (available: boolean, version: string | number | null) => void): void;
  /** The whole-screen update; the callback hears of a failed start. */
  startImmediateUpdate(answer: (error: unknown) => void): void;
  /** Loads the new version while the app is used. */
  startFlexibleUpdate(): void;
  completeUpdate(): void;
  /** The store's install-status codes. */
  onInstallStatus(fn: (status: number) => void): Unsubscribe;
}

const MODULE = 'AppUpdateModule';
const service = () => optionalNativeModule<Omit<AppUpdate, 'onInstallStatus'>>(MODULE);

async function openStorePage() {
  const { appStoreId } = thirdPartyConfig;
  if (os.name === 'ios') {
    if (!appStoreId) throw new Error("The app's number in the store is not set");
    return links.open(`itms-apps://apps.apple.com/app/id${appStoreId}`);
  }
  const { applicationId } = await import('expo-application');
  return links.open(`market://details?id=${applicationId}`);
}

/** Without the module no update is announced, and a forced one happens on the store's own page. */
export const appUpdate: AppUpdate = {
  checkAppUpdate(answer) {
    const found = service();
    if (found) found.checkAppUpdate(answer);
    else answer(false, null);
  },
  startImmediateUpdate(answer) {
    const found = service();
    if (found) found.startImmediateUpdate(answer);
    else openStorePage().catch(answer);
  },
  startFlexibleUpdate: () => service()?.startFlexibleUpdate(),
  completeUpdate: () => service()?.completeUpdate(),
  onInstallStatus: (fn) => onDeviceEvent(MODULE, 'installStatus', fn),
};
