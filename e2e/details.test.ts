/*
 * One journey signs in three applicants one after the other on the same page, each with different
 * details missing. It fills in only the fields that the app should ask for, then compares the
 * application stored in the sandbox with the expected details.
 */
import assert from 'node:assert/strict';
import { personNamed } from '../sandbox/state';
import { journey, press, see, waitForRoute } from './phone';

journey('approved applicants enter only the details that the bank doesn’t have', 'gita', async (page) => {
  const signInAs = (person: string) => page.evaluate((name) => window.sandbox?.signIn(name), person);
  const details = (person: string) => personNamed(person).application.details;
  // Without `exact`, 'Married' would also match 'Unmarried', and the click would fail.
  const choose = (name: string) => page.getByRole('radio', { name, exact: true }).click();

  await see(page, 'Welcome back');
  await signInAs('gita');
  await page.getByLabel('Date Of Birth').fill('14081994');
  await press(page, 'Continue');
  await see(page, 'Your credit limit');
  assert.deepEqual(details('gita'), { gender: 'FEMALE', dob: '14-08-1994' });

  await signInAs('harini');
  // Keeps the values from before the form, to prove afterwards that only the spouse's name was
  // added.
  const { maritalStatus, motherFName, motherLName } = details('harini');
  await choose('Married');
  await page.getByLabel('Spouse’s first name').fill('Arun');
  await press(page, 'Continue');
  await see(page, 'Your credit limit');
  assert.deepEqual(details('harini'), { maritalStatus, motherFName, motherLName, spouseFName: 'Arun' });

  await signInAs('jatin');
  for (const whose of ['Your', 'Mother’s', 'Father’s']) {
    // Types the label's first word as the name, without its apostrophe: 'Mother’s' becomes
    // 'Mothers', and 'Your' stays as it is. This is why the first name is 'Your' below.
    await page.getByLabel(`${whose} first name`).fill(whose.replace('’', ''));
    await page.getByLabel(`${whose} last name`).fill('Rao');
  }
  await choose('Indian');
  await press(page, 'Continue');
  for (const answer of ['Student', 'Unmarried', 'No']) await choose(answer);
  await press(page, 'Your Annual Income, Choose Annual Income');
  await choose('₹0 to ₹5 Lac');
  await press(page, 'Continue');
  await page.getByLabel('Date Of Birth').fill('01022004');
  await press(page, 'Continue');
  await waitForRoute(page, 'SelectCity');
  assert.equal(personNamed('jatin').firstName, 'Your');
  assert.deepEqual(personNamed('jatin').application.missingDetails, ['citySelected']);
});
