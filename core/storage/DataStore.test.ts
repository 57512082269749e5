/*
 * Follows one store through reading, writing, deleting and the end of the session.
 */
import { endSession } from '../session/endSession';
import { DataStore } from './DataStore';

test('`DataStore` keeps its values until the session ends', () => {
  const store = new DataStore();
  expect(store.getData(['token'])).toEqual({ isMissing: true, data: {} });

  store.setData({ token: 'T1', state: null });
  // A stored null counts as present, because `getData` looks for the key, not the value.
  expect(store.getData(['token', 'state'])).toEqual({ isMissing: false, data: { token: 'T1', state: null } });
  store.deleteData('state');
  expect(store.getData(['token', 'state'])).toEqual({ isMissing: true, data: { token: 'T1' } });

  endSession();
  expect(store.getData(['token']).isMissing).toBe(true);
});
