import type { InstalledApps } from './installedApps';

test('without its native module, `getInstalledAppList` returns the known UPI apps that are installed', async () => {
  let own: InstalledApps | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    require('./os').os.name = 'android';
    require('./links').links.canOpen = async (url: string) => url.startsWith('tez:');
    own = require('./installedApps').installedApps;
  });
  expect(await own?.getInstalledAppList(true)).toEqual([{ appName: 'GPay' }]);
});
