import { EventLogger } from '../../../core/logging/EventLogger';
import { os } from '../../../platform/os';
import { screenCapture } from '../../../platform/screenCapture';

/** Where a failure is looked for; the names are those of the reports so far. */
async function attempt(change: () => Promise<void>, fileName: string, funcName: string): Promise<void> {
  try {
    await change();
  } catch (error) {
    EventLogger.errorLog({ showMessage: false, error, fileName, funcName });
  }
}

const isIphone = () => os.name === 'ios';

/**
 * Whether screenshots and recordings of the app are possible on Android. They are forbidden from the start until a
 * screen allows them. On iPhones only the picture among the open apps is hidden, and stays so.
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
  /** The phone's settings page of that app. */
  launchAppSetting: (packageName: string) => screenCapture.launchAppSetting(packageName),
};
