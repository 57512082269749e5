import { basicNestedValidator, checkForNestedKeys, getAndRemove, getAssignedData } from './looseRecords';

test('nested keys answer under their last name', () => {
  const { network, limit } = checkForNestedKeys(['card.network', 'card.limit'], {
    card: { network: 'VISA' },
  });
  expect([network, limit]).toEqual([{ exists: true, value: 'VISA' }, { exists: false }]);
});

test('picked keys keep their name beside the new one', async () => {
  const picking = {
    keys: ['limit', 'absent'],
    enums: { limit: 'creditLimit' },
    data: { limit: 5, other: 1 },
  };
  expect(await getAssignedData(picking)).toEqual({ limit: 5, creditLimit: 5 });
});

test('a value is taken out once', () => {
  const record = { a: { b: 1, c: 2 } };
  expect([getAndRemove(record, 'a.b'), getAndRemove(record, 'a.b')]).toEqual([1, undefined]);
  expect(record).toEqual({ a: { c: 2 } });
});

test('a validator names the path that is missing', () => {
  expect(basicNestedValidator('a.b', { a: { b: null } })).toBeNull();
  expect(() => basicNestedValidator('a.b', { a: {} })).toThrow('No a.b found');
});
