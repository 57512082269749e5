import type { MirroringApps } from './screenCapture';
import knownApps from './screenSharingApps.json';

/**
 * Returns the installed apps that can share the screen with someone else. Returns none on an iPhone, which doesn't
 * report installed apps.
 */
export async function findScreenSharingApps(): Promise<MirroringApps> {
  const { getApplicationIconAsync } = await import('expo-intent-launcher');
  const icons = await Promise.allSettled(
    knownApps.map(async ({ packageName }) => getApplicationIconAsync(packageName)),
  );
  const installedApps = knownApps.flatMap((app, index) => {
    const icon = icons[index];
    // `getApplicationIconAsync` has rejected, because the app isn't installed.
    if (icon.status === 'rejected') return [];
    return [{ ...app, appIcon: icon.value.replace('data:image/png;base64,', '') }];
  });
  return { hasApps: installedApps.length > 0, installedApps };
}

/** Opens the page of Android's settings where an app can be uninstalled. */
export async function openSettingsOf(packageName: string): Promise<void> {
  const { ActivityAction, startActivityAsync } = await import('expo-intent-launcher');
  await startActivityAsync(ActivityAction.APPLICATION_DETAILS_SETTINGS, { data: `package:${packageName}` });
}
