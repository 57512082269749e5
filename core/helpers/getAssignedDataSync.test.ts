/*
 * Checks helpers that copy, fill and flatten plain objects. The first test feeds one `picking` to
 * both `getAssignedDataSync` and `assignData`, so the new object and the changed target can be
 * compared.
 */
import { assignData } from '../offered/assignData';
import { flattenObject } from './flattenObject';
import { getAssignedDataSync } from './getAssignedDataSync';
import { getCustomText } from './getCustomText';

test('`getAssignedDataSync` copies the given keys of an object and renames them', async () => {
  const picking = {
    keys: ['limit', 'absent', 'bank'],
    enums: { limit: 'creditLimit' },
    formatters: { bank: (bank: string) => bank.toLowerCase() },
    data: { limit: 5, bank: 'SIB', other: 1 },
  };
  // The formatter is found by the old key, `bank`, and `absent` leaves no entry because `data`
  // lacks it.
  expect(getAssignedDataSync(picking)).toEqual({ creditLimit: 5, bank: 'sib' });

  const target = { held: true };
  await assignData({ ...picking, objToAssign: target });
  // Here `limit` stays next to `creditLimit`, and `held` survives.
  expect(target).toEqual({ held: true, limit: 5, creditLimit: 5, bank: 'sib' });
});

test.each([
  [
    'a value that contains "$"',
    { name: 'A$&' },
    { title: 'Hi <name>, <name>!', plain: 'Yes' },
    { title: 'Hi A$&, A$&!', plain: 'Yes' },
  ],
  [
    'a missing value leaves all texts unchanged',
    { name: 'A' },
    { title: 'Hi <name>', more: 'At <bank>' },
    { title: 'Hi <name>', more: 'At <bank>' },
  ],
  ['without values, the texts stay unchanged', undefined, { title: 'Hi <name>' }, { title: 'Hi <name>' }],
  ['the value 0', { count: 0 }, { title: '<count> left' }, { title: '0 left' }],
])('`getCustomText` replaces placeholders such as "<name>" in texts: %s', (_, values, texts, filled) => {
  // A function supplies the replacement, so "$&" stays literal instead of inserting the matched
  // placeholder.
  expect(getCustomText(values, texts)).toEqual(filled);
});

test('`flattenObject` joins the keys of nested objects with "_", such as "a_b"', () => {
  // `null` counts as a leaf, but `empty` vanishes because it has no entries to walk.
  expect(flattenObject({ a: { b: 1, c: [2] }, d: null, empty: {} })).toEqual({ a_b: 1, a_c_0: 2, d: null });
});
