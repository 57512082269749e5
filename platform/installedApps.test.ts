import type { InstalledApps } from './installedApps';

test('without its module, the phone is asked for each UPI app that the app knows', async () => {
  let own: InstalledApps | undefined;
  // The phone's own functions, not the simulated ones.
  jest.isolateModules(() => {
    require('./os').os.name = 'android';
    require('./links').links.canOpen = async (url: string) => url.startsWith('tez:');
    own = require('./installedApps').installedApps;
  });
  expect(await own?.getInstalledAppList(true)).toEqual([{ appName: 'GPay' }]);
});
