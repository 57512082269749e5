import { EventLogger } from '../../../core/logging/EventLogger';
import { os } from '../../../platform/os';
import { screenCapture } from '../../../platform/screenCapture';

/** Runs `change` and logs its errors. The names of the files and functions stay as they were in earlier logs. */
async function attempt(change: () => Promise<void>, fileName: string, funcName: string): Promise<void> {
  try {
    await change();
  } catch (error) {
    EventLogger.errorLog({ showMessage: false, error, fileName, funcName });
  }
}

const isIphone = () => os.name === 'ios';

/**
 * Allows or forbids screenshots and screen recordings on Android. They are forbidden until a screen allows them. On
 * iPhones, only the preview in the app switcher is hidden, on all screens.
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
