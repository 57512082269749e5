import { CallRedirection } from '../../features/home/suggestions/CallRedirection';
import { links } from '../../platform/links';
import { os } from '../../platform/os';
import { shareTargets } from '../../platform/shareSheet';

const { ios } = require('../../app.config.js')({ config: { ios: {}, android: {}, plugins: [] } });
const named: readonly string[] = ios.infoPlist.LSApplicationQueriesSchemes;

test('the app names each kind of link that it asks about, or phones answer "no"', async () => {
  const asked = jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  jest.spyOn(links, 'open').mockResolvedValue();
  for (const system of ['android', 'ios'] as const) {
    os.name = system;
    await CallRedirection('080 4000 9876');
  }
  const schemes = asked.mock.calls.map(([url]) => url.split(':')[0]);
  expect(schemes).toEqual(['tel', 'telprompt']);
  expect(named).toEqual(expect.arrayContaining([...schemes, shareTargets.WHATSAPP]));
});
