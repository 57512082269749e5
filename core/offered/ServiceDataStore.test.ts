import { ServiceDataStore } from './ServiceDataStore';

test('the store of services is one', () => {
  new ServiceDataStore().setData({ availableServices: ['GIFT'] });
  expect(new ServiceDataStore().getData(['availableServices']).data).toEqual({ availableServices: ['GIFT'] });
});
