import { ServiceDataStore } from './ServiceDataStore';

test('all instances share their data', () => {
  new ServiceDataStore().setData({ availableServices: ['GIFT'] });
  expect(new ServiceDataStore().getData(['availableServices']).data).toEqual({ availableServices: ['GIFT'] });
});
