/*
 * Writes through one instance and reads through a second, which fails if the constructor creates
 * separate caches.
 */
import { ServiceDataStore } from './ServiceDataStore';

test('all instances of `ServiceDataStore` share their data', () => {
  new ServiceDataStore().setData({ availableServices: ['GIFT'] });
  expect(new ServiceDataStore().getData(['availableServices']).data).toEqual({ availableServices: ['GIFT'] });
});
