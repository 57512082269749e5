import { EventLogger } from '../../../core/logging/EventLogger';
import { os } from '../../../platform/os';
import { screenCapture } from '../../../platform/screenCapture';

/**
 * Runs `change` and logs its errors. Pass the `fileName` and `funcName` that earlier app versions have logged, so that
 * old and new logs can be compared.
 */
async function attempt(change: () => Promise<void>, fileName: string, funcName: string): Promise<void> {
  try {
    await change();
  } catch (error) {
    EventLogger.errorLog({ showMessage: false, error, fileName, funcName });
  }
}

const isIphone = () => os.name === 'ios';

/**
 * Allows or blocks screenshots and screen recordings on Android. They are blocked until a page allows them. On iPhones,
 * the app can only hide its preview in the app switcher, and does so on all pages.
 */
export const ScreenRecordGuard = {
  forbidScreenRecord: () =>
    attempt(
      () => (isIphone() ? screenCapture.hideAmongOpenApps() : screenCapture.forbid()),
      'preventScreenRecord',
      'forbidScreenRecord',
    ),
  allowScreenRecord: async () => {
    if (!isIphone()) await attempt(() => screenCapture.allow(), 'allowScreenRecord', 'allowScreenRecord');
  },

  startListening: () => screenCapture.startListening(),
  stopListening: () => screenCapture.stopListening(),
  getListOfAllInstalledApps: () => screenCapture.getListOfAllInstalledApps(),
  areScreenMirroringAppsInstalled: () => screenCapture.areScreenMirroringAppsInstalled(),
  launchApp: (packageName: string) => screenCapture.launchApp(packageName),
  launchAppSetting: (packageName: string) => screenCapture.launchAppSetting(packageName),
};
