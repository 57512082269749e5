/*
 * Each row except the last breaks one rule. "A" and "B" pass the checks of the single names and
 * fail only on their joint length.
 */
import { spouseFullName } from './spouseNames';

test.each([
  ['', 'Rao', 'Please enter spouse first name.'],
  ['Rao', 'Rao', 'Spouse first and last name cannot be the same.'],
  ['Ravi', 'R4o', 'Spouse name cannot contain special characters.'],
  ['A', 'B', 'Spouse full name needs to be more than 2 characters.'],
  ['Ravi', 'Rao', ''],
])('the spouse’s name "%s %s" gives the error "%s"', (first, last, errMsg) => {
  expect(spouseFullName(first, last).errMsg).toBe(errMsg);
});
