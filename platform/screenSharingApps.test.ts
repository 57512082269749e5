/*
 * Runs the search over the real list of known apps with a simulated icon lookup. Only one package
 * has an icon, so the result must leave out the rejected ones.
 */
import { findScreenSharingApps } from './screenSharingApps';

jest.mock('expo-intent-launcher', () => ({
  async getApplicationIconAsync(packageName: string) {
    if (packageName !== 'com.carriez.flutter_hbb') throw new Error(`Package not found: ${packageName}`);
    return 'data:image/png;base64,iVBORw0K';
  },
}));

test('`findScreenSharingApps` returns the installed screen sharing apps with their icons', async () => {
  expect(await findScreenSharingApps()).toEqual({
    hasApps: true,
    installedApps: [{ appName: 'RustDesk', packageName: 'com.carriez.flutter_hbb', appIcon: 'iVBORw0K' }],
  });
});
