import { EventLogger } from '../../../core/logging/EventLogger';
import { os } from '../../../platform/os';
import { screenCapture } from '../../../platform/screenCapture';

/** Where a failure is looked for; the names are those of the reports so far. */
async function onAndroid(change: () => Promise<void>, fileName: string, funcName: string): Promise<void> {
  if (os.name !== 'android') return;
  try {
    await change();
  } catch (error) {
    EventLogger.errorLog({ showMessage: false, error, fileName, funcName });
  }
}

/**
 * Whether screenshots and recordings of the app are possible on Android. They are forbidden from the start until a
 * screen allows them.
 */
export const ScreenRecordGuard = {
  forbidScreenRecord: () =>
    onAndroid(() => screenCapture.forbid(), 'preventScreenRecord', 'forbidScreenRecord'),
  allowScreenRecord: () => onAndroid(() => screenCapture.allow(), 'allowScreenRecord', 'allowScreenRecord'),

  startListening: () => screenCapture.startListening(),
  stopListening: () => screenCapture.stopListening(),
  getListOfAllInstalledApps: () => screenCapture.getListOfAllInstalledApps(),
  areScreenMirroringAppsInstalled: () => screenCapture.areScreenMirroringAppsInstalled(),
  launchApp: (packageName: string) => screenCapture.launchApp(packageName),
  /** The phone's settings page of that app. */
  launchAppSetting: (packageName: string) => screenCapture.launchAppSetting(packageName),
};
