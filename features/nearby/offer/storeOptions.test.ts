/*
 * Checks the exact links that `storeOptions` opens on each platform, by running the menu actions
 * and reading the links recorded by the fake phone.
 */
import { os } from '../../../platform/os';
import { phone } from '../../../sandbox/testing';
import { storeOptions } from './storeOptions';

test.each([
  ['ios', ['telprompt:02025530000', 'maps:0,0?q=Cafe%20%26%20Co@18.5,73.8']],
  ['android', ['tel:02025530000', 'geo:0,0?q=18.5,73.8(Cafe%20%26%20Co)']],
] as const)(
  'on %s, the links that call a store or show the way to it contain no spaces',
  async (system, links) => {
    // Must be set before `storeOptions` runs, which reads the platform while it builds the links.
    os.name = system;
    const place = { latitude: 18.5, longitude: 73.8 };
    const shop = { storeUuid: 's1', merchantName: 'Cafe & Co', contact: '020 2553 0000', place, record: {} };
    const [call, direction] = storeOptions(shop);
    call.action();
    direction.action();
    expect(phone.openedLinks).toEqual(links);
  },
);
