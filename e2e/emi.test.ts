/*
 * These tests convert purchases and a whole bill to EMIs, with and without a down payment. They
 * share the steps up to the consent checkbox, then confirm or pay, and check the pages as well as
 * the requests in the sandbox's journal. Planned failures and delays show that no down payment is
 * made twice and that a late response doesn't open a page.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { atHome, journey, open, press, see, signIn, waitForRoute } from './phone';

async function openMyEmi(page: Page): Promise<void> {
  await signIn(page);
  await open(page, 'DashboardEmi');
  await see(page, 'Your EMIs');
}

/**
 * Stops after the checkbox, because the next button depends on the customer: 'Confirm' if nothing
 * has to be paid first, otherwise 'Pay Down Payment Now'.
 */
async function choosePlan(page: Page, merchant: string, tenure: string): Promise<void> {
  await press(page, `Convert your purchase at ${merchant} to EMI`);
  await page.getByRole('radio', { name: tenure }).click();
  await see(page, `for ${tenure}`);
  await press(page, 'Convert to EMI');
  await page.getByRole('checkbox').click();
}

const bodies = (key: string) => journal(key).map(({ body }) => body as Record<string, unknown>);

journey('after a purchase was converted to EMIs, its page shows the selected plan', 'asha', async (page) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Service' }).click();
  await page.getByRole('button', { name: 'Open my EMIs' }).click();
  await choosePlan(page, 'Kaveri Electronics', '9 months');
  await press(page, 'Confirm');
  await see(page, 'Your Transaction has been converted to EMI');
  assert.deepEqual(
    bodies('convertToInstallment').map(({ tenure, amount }) => [tenure, amount]),
    [[9, 7524.75]],
  );

  await press(page, 'Back');
  await see(page, '0 of 9 EMIs billed');
  await press(page, 'Back');
  // The exact match accepts only the number 3 on the button, not a longer text that contains this
  // digit.
  await page.getByRole('button', { name: 'Open my EMIs' }).getByText('3', { exact: true }).waitFor();
});

journey(
  'if the conversion to EMIs fails after the down payment, the customer can retry without paying again',
  'ritu',
  async (page) => {
    await openMyEmi(page);
    await choosePlan(page, 'Kaveri Electronics', '6 months');
    await press(page, 'Pay Down Payment Now');
    await press(page, 'Cancel');
    await see(page, 'Payment Cancelled');

    await press(page, 'Convert to EMI');
    await page.getByRole('checkbox').click();
    // Planned only after the cancelled attempt, so that it hits the conversion that follows the
    // successful payment. The retry below relies on the plan being used up by then.
    planAnswer({ key: 'convertToInstallment', status: 400 });
    await press(page, 'Pay Down Payment Now');
    await press(page, 'Pay');
    await see(page, 'Please try after some time');

    // The down payment is already made, so the second attempt only converts the purchase.
    await press(page, 'Convert to EMI');
    await page.getByRole('checkbox').click();
    await press(page, 'Confirm');
    await see(page, 'Woohoo!');
    // One request belongs to the cancelled payment and one to the completed payment. A third one
    // would mean that the retry had asked for the down payment again.
    assert.equal(bodies('jusPayProcessPayment').length, 2);
  },
);

journey(
  'after the whole bill was converted to EMIs, nothing is left to pay on the bill',
  'asha',
  async (page) => {
    await signIn(page);
    await page.getByRole('button', { name: 'Convert this bill to EMIs' }).click();
    await press(page, 'Choose EMI plan');
    await press(page, 'Convert to EMI');
    await page.getByRole('checkbox').click();
    await press(page, 'Pay Down Payment Now');
    await press(page, 'Pay Minimum Amount Due');
    await press(page, 'Pay');
    await see(page, 'Woohoo!');
    await press(page, 'Back');
    await see(page, 'Bill paid');
  },
);

journey(
  'if the customer has closed the page of an EMI plan, a late response doesn’t change the page that is open now',
  'asha',
  async (page) => {
    await openMyEmi(page);
    await choosePlan(page, 'Kaveri Electronics', '3 months');
    // The delay of 1.5 seconds leaves time to press “Back” before the response arrives. If the
    // late response opened the success page, the checks of the list and its route would fail.
    planAnswer({ key: 'convertToInstallment', delayMs: 1500 });
    await press(page, 'Confirm');
    await press(page, 'Back');
    await see(page, '0 of 3 EMIs billed');
    await waitForRoute(page, 'DashboardEmi');
    await press(page, 'Back');
    await atHome(page);
  },
);
