import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { installedApps } from '../../platform/installedApps';

/** The UPI apps on this phone, or null when they can't be listed. */
export async function getInstalledApps(flag = false): Promise<unknown[] | null> {
  try {
    const apps = await installedApps.getInstalledAppList(flag);
    return Array.isArray(apps) ? apps : null;
  } catch (error) {
    sendErrorToFirebase(`Error in getInstalledApps ${error}`);
    return null;
  }
}
