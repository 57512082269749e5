import type { InstalledApps } from './installedApps';

test('if the native module is missing, `getInstalledAppList` finds installed UPI apps by their URL schemes', async () => {
  let own: InstalledApps | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    require('./os').os.name = 'android';
    require('./links').links.canOpen = async (url: string) => url.startsWith('tez:');
    own = require('./installedApps').installedApps;
  });
  expect(await own?.getInstalledAppList(true)).toEqual([{ appName: 'GPay' }]);
});
