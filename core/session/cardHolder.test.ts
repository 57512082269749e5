/*
 * Checks both holder functions for each relationship level, including the text "1", which only
 * `isAddOnHolder` converts, and null, which matches neither.
 */
import { isAddOnHolder, isMainHolder } from './cardHolder';
import { GLOBAL_DATA } from './GLOBAL_DATA';

test.each([
  [0, true, false],
  [1, false, true],
  ['1', false, true],
  [null, false, false],
])(
  'for relationship level %j, isMainHolder returns %s and isAddOnHolder returns %s',
  (level, main, addOn) => {
    GLOBAL_DATA.relationshipLevel = level as number | null;
    expect([isMainHolder(), isAddOnHolder()]).toEqual([main, addOn]);
  },
);
