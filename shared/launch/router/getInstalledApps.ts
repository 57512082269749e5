import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { installedApps } from '../../../platform/installedApps';

/** Returns the installed UPI apps, or null if they can't be listed. */
export async function getInstalledApps(flag = false): Promise<unknown[] | null> {
  try {
    const apps = await installedApps.getInstalledAppList(flag);
    if (!Array.isArray(apps)) throw new Error('error in getting installed applist');
    return apps;
  } catch (error) {
    sendErrorToFirebase(`Error at getInstalledApps() in InstalledAppListUtils | error :: ${error}`);
    return null;
  }
}
