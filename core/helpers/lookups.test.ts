import {
  booleanAt,
  checkForAllKeys,
  checkForKey,
  checkInNested,
  findMissingArgs,
  findMissingArgsInNested,
  getDefinedKeysFromData,
  setInNested,
} from './lookups';

test.each([
  ['status', null, [false, undefined]],
  ['status', undefined, [false, undefined]],
  ['status', 'a text', [false, undefined]],
  ['status', { status: null }, [true, null]],
  ['status', new Response(null, { status: 422 }), [true, 422]],
  ['toString', {}, [false, undefined]],
  ['a.b', { 'a.b': 1 }, [true, 1]],
])('`checkForKey` returns whether the key "%s" exists in %p, and its value', (key, record, answer) => {
  expect(checkForKey(key, record)).toEqual(answer);
  expect(checkForKey(key, record, true)).toEqual(answer[1]);
});

test.each([
  ['a.b[1].c', { a: { b: [{}, { c: 5 }] } }, [true, 5]],
  ['a.b[1].c', { a: { b: [] } }, [false, undefined]],
  ['[0].network', [{ network: 'VISA' }], [true, 'VISA']],
  ['a.b', { a: null }, [false, undefined]],
  ['a.length', { a: 'text' }, [false, undefined]],
])('`checkInNested` returns whether the path "%s" exists in %p, and its value', (path, record, answer) => {
  expect(checkInNested(path, record)).toEqual(answer);
});

test.each([
  [true, true],
  ['true', true],
  ['false', false],
  ['TRUE', undefined],
  ['', undefined],
  [1, undefined],
])('`booleanAt` converts the value %p from a response to %p', (value, expected) => {
  expect(booleanAt('flag', { flag: value })).toBe(expected);
});

test('`findMissingArgs` and `findMissingArgsInNested` return the required keys that an object doesn’t have', () => {
  expect(findMissingArgs(['x.y', 'z'], { x: { y: 1 } })).toEqual({
    missingArgs: ['z'],
    isMissing: true,
    data: { 'x.y': 1 },
  });
  expect(findMissingArgsInNested(['x.y', 'z?'], { x: {} })).toEqual({
    missingArgs: ['y'],
    isMissing: true,
    data: {},
  });
  expect(findMissingArgsInNested(['a.id', 'b.id', 'c?'], { a: { id: 1 }, b: { id: 2 }, c: 3 })).toEqual({
    missingArgs: [],
    isMissing: false,
    data: { id: 2, c: 3 },
  });
});

test('`setInNested` sets a nested value, and creates the objects and arrays that are missing in its path', () => {
  const record = { a: { kept: 1, b: null } };
  setInNested('a.b.c', 2, record);
  setInNested('list[1].d', 3, record);
  setInNested('__proto__.polluted', true, record);
  expect(record).toEqual({ a: { kept: 1, b: { c: 2 } }, list: [undefined, { d: 3 }] });
  expect('polluted' in {}).toBe(false);
});

test('`getDefinedKeysFromData` copies the given keys of an object, but no undefined values', () => {
  expect(getDefinedKeysFromData({ a: undefined, b: null, c: 0, d: 1 }, ['a', 'b', 'c'])).toEqual({
    b: null,
    c: 0,
  });
});

test.each([
  [{ kba: 1, questions: [] }, ['kba', 'questions'], true],
  [{ kba: 1 }, ['kba', 'questions'], false],
  [{ missingData: ['CCM'] }, undefined, true],
  [{ reason: 'DECLINED' }, undefined, false],
])('`checkForAllKeys` searches the object %p for the keys %p and returns %p', (record, keys, answer) => {
  expect(checkForAllKeys(record, keys)).toBe(answer);
});
