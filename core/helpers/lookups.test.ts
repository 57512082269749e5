/*
 * Checks how untyped data is read and written by key or by path. The lookups answer with a pair,
 * so a key that holds null can be told apart from a missing one, and the functions for missing
 * arguments build on that pair. `setInNested` is the only one here that changes its input.
 */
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

// `status` of a `Response` is inherited and still counts, while `toString` doesn't, because names
// on `Object.prototype` must be the record's own.
test.each([
  ['null instead of an object', 'status', null, [false, undefined]],
  ['undefined instead of an object', 'status', undefined, [false, undefined]],
  ['a text instead of an object', 'status', 'a text', [false, undefined]],
  ['a key with the value null', 'status', { status: null }, [true, null]],
  ['the status of a `Response`', 'status', new Response(null, { status: 422 }), [true, 422]],
  ['a method that every object has', 'toString', {}, [false, undefined]],
  ['a key that contains a dot', 'a.b', { 'a.b': 1 }, [true, 1]],
])(
  'for %s, `checkForKey` returns whether the key exists and which value it has',
  (_, key, record, answer) => {
    expect(checkForKey(key, record)).toEqual(answer);
    expect(checkForKey(key, record, true)).toEqual(answer[1]);
  },
);

// The path "a.b[1].c" is split into a, b, 1 and c, and the walk stops at the first value that
// isn't an object, such as a text.
test.each([
  ['an item of an array', 'a.b[1].c', { a: { b: [{}, { c: 5 }] } }, [true, 5]],
  ['an item that the array doesn’t have', 'a.b[1].c', { a: { b: [] } }, [false, undefined]],
  ['a path that starts with an index', '[0].network', [{ network: 'VISA' }], [true, 'VISA']],
  ['a key of null', 'a.b', { a: null }, [false, undefined]],
  ['the length of a text', 'a.length', { a: 'text' }, [false, undefined]],
])('`checkInNested` returns whether a path exists, and its value: %s', (_, path, record, answer) => {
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
  // The "?" is cut off before the lookup, and `z` is then dropped from the missing names.
  expect(findMissingArgsInNested(['x.y', 'z?'], { x: {} })).toEqual({
    missingArgs: ['y'],
    isMissing: true,
    data: {},
  });
  // Both ids shorten to `id`, so the later path wins and 1 is lost.
  expect(findMissingArgsInNested(['a.id', 'b.id', 'c?'], { a: { id: 1 }, b: { id: 2 }, c: 3 })).toEqual({
    missingArgs: [],
    isMissing: false,
    data: { id: 2, c: 3 },
  });
});

test('`setInNested` sets a nested value, and creates the objects and arrays that are missing in its path', () => {
  const record = { a: { kept: 1, b: null } };
  setInNested('a.b.c', 2, record);
  // The index in brackets makes `list` an array, whose position 0 stays empty.
  setInNested('list[1].d', 3, record);
  // `__proto__` isn't an own key, so a new object becomes the prototype of `record` alone and
  // other objects stay unchanged.
  setInNested('__proto__.polluted', true, record);
  expect(record).toEqual({ a: { kept: 1, b: { c: 2 } }, list: [undefined, { d: 3 }] });
  expect('polluted' in {}).toBe(false);
});

test('`getDefinedKeysFromData` copies the given keys of an object, but no undefined values', () => {
  // Only undefined is skipped, so null and 0 are copied.
  expect(getDefinedKeysFromData({ a: undefined, b: null, c: 0, d: 1 }, ['a', 'b', 'c'])).toEqual({
    b: null,
    c: 0,
  });
});

// Given keys must all exist, but without them one of the three default fields is enough.
test.each([
  ['all keys exist', { kba: 1, questions: [] }, ['kba', 'questions'], true],
  ['a key is missing', { kba: 1 }, ['kba', 'questions'], false],
  [
    'no keys are given, and the object is an underwriting response',
    { missingData: ['CCM'] },
    undefined,
    true,
  ],
  ['no keys are given, and the object is another response', { reason: 'DECLINED' }, undefined, false],
])(
  '`checkForAllKeys` returns whether an object contains the expected keys: %s',
  (_, record, keys, answer) => {
    expect(checkForAllKeys(record, keys)).toBe(answer);
  },
);
