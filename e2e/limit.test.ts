/*
 * Follows a credit limit offer from the Service tab to its two outcomes. Both journeys start with
 * openOffer. Accepting must remove the offer and show the new limit on other pages, while
 * declining sends the reason and leaves the offer open for later.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { journey, open, press, see, signIn, waitForRoute } from './phone';

async function openOffer(page: Page): Promise<void> {
  await signIn(page);
  await page.getByRole('tab', { name: 'Service' }).click();
  await page.getByRole('button', { name: 'You have a credit limit offer' }).click();
  await see(page, 'Current Credit Limit');
}

journey(
  'after a customer has accepted a higher credit limit, all pages show the new limit',
  'asha',
  async (page) => {
    await openOffer(page);
    const accept = page.getByRole('button', { name: 'Accept new limit' });
    // The offer can't be accepted until the checkbox is ticked.
    assert.ok(await accept.isDisabled());
    await page.getByRole('checkbox').click();
    await accept.click();
    await see(page, 'Congratulations!');
    await press(page, 'Reconfirm transaction limit');
    await waitForRoute(page, 'QuorvelControls');

    await open(page, 'PrimaryControls');
    await see(page, 'Last bill');
    // The wait for Last bill comes first because count doesn't wait: on a page that is still
    // loading, the offer would be absent anyway.
    assert.equal(await page.getByText('You have a credit limit offer').count(), 0);
    await page.getByRole('tab', { name: 'Home' }).click();
    await see(page, 'of ₹ 2,00,000');
  },
);

journey(
  'a customer who declines a higher credit limit is asked for the reason once',
  'asha',
  async (page) => {
    await openOffer(page);
    await press(page, 'Not interested');
    await page.getByRole('radio', { name: 'Something else' }).click();
    await page.getByLabel('Tell us more').fill('Later, perhaps');
    await press(page, 'Submit');
    await see(page, 'Show details');
    // Searching the serialized body keeps the check independent of the field that holds the text.
    assert.match(JSON.stringify(journal('surveySelected')[0].body), /Later, perhaps/);

    await page.getByRole('button', { name: 'You have a credit limit offer' }).click();
    // The second refusal must return straight to the details, without the survey.
    await press(page, 'Maybe later');
    await see(page, 'Show details');
  },
);
