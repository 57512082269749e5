import { links } from './links';
import { onDeviceEvent, optionalNativeModule } from './optionalNativeModule';
import { os } from './os';
import { thirdPartyConfig } from './thirdPartyConfig';
import type { Unsubscribe } from './Unsubscribe';

/** In-app updates of the Play Store. */
export interface AppUpdate {
  checkAppUpdate(answer: (available: boolean, version: string | number | null) => void): void;
  /** Opens the Play Store's full-screen update. `answer` is only called if the update couldn't start. */
  startImmediateUpdate(answer: (error: unknown) => void): void;
  /** Downloads the new version in the background while the customer uses the app. */
  startFlexibleUpdate(): void;
  completeUpdate(): void;
  /** Listens for the Play Store's install status codes. */
  onInstallStatus(fn: (status: number) => void): Unsubscribe;
}

const MODULE = 'AppUpdateModule';
const service = () => optionalNativeModule<Omit<AppUpdate, 'onInstallStatus'>>(MODULE);

async function openStorePage() {
  const { appStoreId } = thirdPartyConfig;
  if (os.name === 'ios') {
    if (!appStoreId) throw new Error('The app’s App Store id is missing');
    return links.open(`itms-apps://apps.apple.com/app/id${appStoreId}`);
  }
  const { applicationId } = await import('expo-application');
  return links.open(`market://details?id=${applicationId}`);
}

/**
 * Without the native module, `checkAppUpdate` reports no update and `startImmediateUpdate` opens the app's page in the
 * store.
 */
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
