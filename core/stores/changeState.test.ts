/*
 * Checks how `multiChangeState` combines new values with a state, and that neither the old state
 * nor the caller's objects are shared or changed where they are merged.
 */
import { multiChangeState } from './changeState';

const state = () => ({
  items: [1, 2],
  filter: { from: 'May', to: 'June' },
  count: 1,
  picked: null as Date | null,
});

// A `Date` isn't a plain record, so it is replaced as a whole and not merged field by field.
test.each([
  ['items are appended to an array', { items: [3] }, false, { items: [1, 2, 3] }],
  ['with `replace`, an array is replaced', { items: [3] }, true, { items: [3] }],
  ['objects are merged', { filter: { to: 'July' } }, false, { filter: { from: 'May', to: 'July' } }],
  ['other values are replaced', { count: 5, picked: new Date(0) }, false, { count: 5, picked: new Date(0) }],
])('`multiChangeState` applies changes to the state: %s', (_, changes, replace, expected) => {
  const before = state();
  expect(multiChangeState(before, changes, replace)).toEqual({ ...state(), ...expected });
  expect(before).toEqual(state());
});

test('`multiChangeState` copies an object before adding it to the state', () => {
  const details = { city: 'Pune' };
  const changed = multiChangeState<{ details?: { city: string } }>({}, { details });
  expect(changed).toEqual({ details });
  // Equal content isn't enough: a later change to `details` must not reach the state.
  expect(changed.details).not.toBe(details);
});
