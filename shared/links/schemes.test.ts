/*
 * Runs the calling code and the payment app lookup once per platform with stubbed platform
 * modules, and records each URL that reaches `canOpen`. The schemes of these URLs must then appear
 * in the list from the app's iOS configuration.
 */
import { appsToChooseFrom } from '../../features/bank-verification/reverse/upiApps';
import { CallRedirection } from '../../features/home/suggestions/CallRedirection';
import { installedApps } from '../../platform/installedApps';
import { links } from '../../platform/links';
import { os } from '../../platform/os';
import { shareTargets } from '../../platform/shareSheet';

const { ios } = require('../../app.config.js')({ config: { ios: {}, android: {}, plugins: [] } });
const named: readonly string[] = ios.infoPlist.LSApplicationQueriesSchemes;

test('the app’s configuration declares every URL scheme that the code checks with `canOpen`', async () => {
  // If "upi:" links can't be opened, the app checks each payment app separately.
  const asked = jest.spyOn(links, 'canOpen').mockImplementation(async (url) => !url.startsWith('upi:'));
  const apps = ['PhonePe', 'GPay', 'Paytm'].map((appName) => ({ appName }));
  jest.spyOn(installedApps, 'getInstalledAppList').mockResolvedValue(apps);
  jest.spyOn(links, 'open').mockResolvedValue();
  for (const system of ['android', 'ios'] as const) {
    os.name = system;
    await CallRedirection('080 4000 9876');
    await appsToChooseFrom();
  }
  // Keeps the text before the first colon, so "tel:123" gives "tel".
  const schemes = asked.mock.calls.map(([url]) => url.split(':')[0]);
  // Proves that the recording isn't empty or partial. Otherwise the next check could pass although
  // the code never asked about these schemes.
  expect(schemes).toEqual(expect.arrayContaining(['tel', 'telprompt', 'upi', 'tez', 'gpay']));
  expect(named).toEqual(expect.arrayContaining([...schemes, shareTargets.WHATSAPP]));
});
