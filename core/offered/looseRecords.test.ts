/*
 * Tests helpers that read untyped records by key or dotted path, including what they do when a
 * value is missing.
 */
import { basicNestedValidator, checkForNestedKeys, getAndRemove, getAssignedData } from './looseRecords';

test('`checkForNestedKeys` finds nested values by their path, such as "card.network"', () => {
  const { network, limit } = checkForNestedKeys(['card.network', 'card.limit'], {
    card: { network: 'VISA' },
  });
  // The second entry also has a `value` key, but it is undefined, which `toEqual` treats as
  // absent.
  expect([network, limit]).toEqual([{ exists: true, value: 'VISA' }, { exists: false }]);
});

test('`getAssignedData` returns a renamed value under both its old key and its new key', async () => {
  const picking = {
    keys: ['limit', 'absent'],
    enums: { limit: 'creditLimit' },
    data: { limit: 5, other: 1 },
  };
  expect(await getAssignedData(picking)).toEqual({ limit: 5, creditLimit: 5 });
});

test('`getAndRemove` returns a value and removes it from the object', () => {
  const record = { a: { b: 1, c: 2 } };
  // The calls run from left to right, so the second one no longer finds `b`.
  expect([getAndRemove(record, 'a.b'), getAndRemove(record, 'a.b')]).toEqual([1, undefined]);
  expect(record).toEqual({ a: { c: 2 } });
});

test('`basicNestedValidator` throws an error that contains the path of the missing value', () => {
  // A null value counts as found; only a missing key throws.
  expect(basicNestedValidator('a.b', { a: { b: null } })).toBeNull();
  expect(() => basicNestedValidator('a.b', { a: {} })).toThrow('No a.b found');
});
